package android.view.autofill

class AutofillManager { fun commit() {} }
