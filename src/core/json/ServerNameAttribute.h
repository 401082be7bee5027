// Marks that tell the record mapper how a field is read and written. They stand in the description
// of the class:
//
//   MARK(lv, ServerNameAttribute{"level"});
#pragma once

#include "core/json/JsonValue.h"

namespace VqJson {

// The keys of a field where they are not its own name.
struct ServerNameAttribute {
  ServerNameAttribute() = default;
  explicit ServerNameAttribute(const std::string& name) : DownloadName(name), UploadName(name) {}
  ServerNameAttribute(std::string downloadName, std::string uploadName)
      : DownloadName(std::move(downloadName)), UploadName(std::move(uploadName)) {}
  std::string DownloadName = "name", UploadName = "name";
};

struct IgnoreFieldAttribute {};  // neither read nor written
struct NoDecode {};              // not read
struct NoEncode {};              // not written

// Not read from a value that is none, or whose text in lower case is empty or this one.
struct IgnoreNullAttribute {
  explicit IgnoreNullAttribute(std::string name) : mName(std::move(name)) {}
  bool IsNull(const JsonValue& value) const {
    const std::string word = text::lower(value.text());
    return value.isNone() || word.empty() || word == mName;
  }
  std::string mName;
};

// Not written while it has this value, which must be of the field's own type.
struct IgnoreDefaultAttribute {
  Value mDefaultObj = 0;
  bool IsDefault(const Value& value) const { return mDefaultObj == value; }
};

// Labels that nothing reads.
struct OptionalAttribute {
  int Flag = 0;
};
struct IntToFloatAttribute {
  int Rate = 1;
};
struct CopyAttribute {
  std::string Name;
};
struct PlusAttribute {};
struct RetainAttribute {};
struct InitAttribute {};
struct CopyAssetsAttribute {};

}  // namespace VqJson

using VqJson::IgnoreDefaultAttribute;
using VqJson::IgnoreFieldAttribute;
using VqJson::OptionalAttribute;
using VqJson::ServerNameAttribute;
