// Records of tables whose rows differ in kind: a row may name the class of its record in the column
// "cls_type", and the record names that of its levels.
#pragma once

namespace Conf {

struct ISerialConf {
  virtual ~ISerialConf() = default;
  virtual const Type* GetUpConfType() const = 0;  // none: the table's own level class
  DESCRIBED(ISerialConf)
};

}  // namespace Conf
