package org.json

class JSONObject() {
  constructor(text: String) : this()
  constructor(values: Map<*, *>) : this()

  fun has(key: String) = true
  fun opt(key: String): Any? = null
  fun optBoolean(key: String) = true
  fun optJSONObject(key: String): JSONObject? = null
  fun getBoolean(key: String) = true
  fun getDouble(key: String) = 0.0
  fun getInt(key: String) = 0
  fun getString(key: String) = ""
  fun getJSONObject(key: String) = JSONObject()
  fun put(key: String, value: Any?) = this
  fun put(key: String, value: Int) = this
  fun put(key: String, value: Long) = this
  fun put(key: String, value: Boolean) = this
}

class JSONArray {
  fun length() = 0
  fun getJSONObject(index: Int) = JSONObject()
}
