// The one manager of a table, BuildingConfManager::Instance(), and the merging of its rows into
// lists of records.
#pragma once

#include "config/core/AConf.h"

namespace Conf {

template <class T>
class BaseConf : public AConf {
 public:
  // How a manager reads the key columns of a row: AConf's Check... functions, or its own.
  using OnCheckConf = Value (T::*)(const TableRow& row, const std::string& key);
  using OnCheckTypeConf = Value (T::*)(const TableRow& row, const ValueType& type,
                                       const std::string& key);

  static T* Instance() {
    static Static<T> instance;
    return &instance.get();
  }

  // Of managers with one table file, which they name CFG_KEY.
  void LoadAssets(Component* runner, const Action& onDone) override {
    if constexpr (requires { T::CFG_KEY; }) {
      mDlg = onDone;
      LoadAssetsWithKey(runner, T::CFG_KEY);
    } else {
      AConf::LoadAssets(runner, onDone);
    }
  }

 protected:
  // A new record for each field that carries such a mark. `made` hears of each.
  template <class Row, class Mark, class Made>
  void MakeMarkedRows(const Made& made) {
    T* self = static_cast<T*>(this);
    for (const Field& field : typeOf<T>().fields) {
      const Mark* mark = field.marks.template find<Mark>();
      if (!mark) continue;
      field.type->setShared(field.in(self), field.type->described()->make());
      made(*mark, field.get(self).template as<std::shared_ptr<Row>>());
    }
  }

  // Fills the list anew: one record for each combination of key values, in the order of their first
  // rows, with one Up for each row.
  template <class Up, class Row>
  void CopyCombatDataToConfList(Rows<Row>& list, const TableRows& rows,
                                const std::vector<std::string>& keys, OnCheckConf check) {
    const auto keyOf = [this, check](const TableRow& row, const Field& field) {
      return (static_cast<T*>(this)->*check)(row, field.name);
    };
    MergeRows(*valueTypeOf<Rows<Row>>(), &list, typeOf<Row>(), typeOf<Up>(), rows, keys, keyOf);
  }
  template <class Up, class Row>
  void CopyCombatDataToConfList(Rows<Row>& list, const TableRows& rows,
                                const std::vector<std::string>& keys, OnCheckTypeConf check) {
    const auto keyOf = [this, check](const TableRow& row, const Field& field) {
      return (static_cast<T*>(this)->*check)(row, *field.type, field.name);
    };
    MergeRows(*valueTypeOf<Rows<Row>>(), &list, typeOf<Row>(), typeOf<Up>(), rows, keys, keyOf);
  }
};

}  // namespace Conf
