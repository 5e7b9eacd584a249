@rem npm runs its commands with "exec", so that signals reach them: a word that the shell of Windows lacks.
@%*
