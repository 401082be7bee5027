// Where scripts leave data for the game, as JSON under a key:
//
//   const auto army =
//   LuaSwapDataManager::Instance()->GetCustomData<std::vector<int>>("AvailableArmy");
#pragma once

#include "core/patterns/Singleton.h"

namespace QuvData {

class LuaSwapDataManager : public Gof::Singleton<LuaSwapDataManager> {
 public:
  void SetData(const std::string& key, const std::string& json) { mDictData[key] = json; }
  std::optional<std::string> GetData(const std::string& key) const;
  void RemoveData(const std::string& key) { mDictData.remove(key); }
  void ClearData() { mDictData.clear(); }

  // A list for a list, a record for a map. None when there is no text or it is of another shape.
  template <class T>
  std::shared_ptr<T> GetCustomData(const std::string& key) {
    const auto made = std::make_shared<T>();
    return GetCustomData(key, *valueTypeOf<T>(), made.get()) ? made : nullptr;
  }
  Value GetCustomData(const std::string& key, const Type& type);  // for scripts

  // New records for scripts, by full or short name; none when there is no such class.
  Value NewCObject(const std::string& typeName);
  Value NewCObject(const Type& type);

 private:
  Value Decoded(const std::string& key) const;  // none when it is no JSON
  bool GetCustomData(const std::string& key, const ValueType& type, void* made);

  Dictionary<std::string, std::string> mDictData;
  DESCRIBED(LuaSwapDataManager)
};

}  // namespace QuvData
