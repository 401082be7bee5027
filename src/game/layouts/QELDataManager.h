// Bases as they travel: a map with the list "map", one entry for each building or unit. It turns
// such a layout into records and has the active scene manager create them, and writes the buildings
// of a scene back, all or only the changed ones. It also prepares the opponents of challenges.
#pragma once

#include "core/json/JsonValue.h"
#include "engine/object/Component.h"

struct HutData;
struct ObjectData;

class QELDataManager : public Component {
 public:
  using Records = std::vector<std::shared_ptr<ObjectData>>;

  static Ref<QELDataManager> instance();

  // Loading. Without a layout the scene is empty.
  void LoadFromString(const std::shared_ptr<JsonMap>& layout);
  void CreateBuildingDataByHashtable(const std::shared_ptr<JsonMap>& layout);
  void CreateBuildingData(Records records);
  void LoadLevelMap(const std::string& id);
  void SetupLocalLevel();
  void SetupServerSingleMap();
  void SetupPetDungeon();
  void SetupPetPvp();

  // Writing; none when nothing has changed.
  std::shared_ptr<JsonMap> SaveToString(bool needAllUpdate, bool isPlayer);
  std::shared_ptr<JsonMap> MakeJsonData(bool needAllUpdate, bool isPlayer);
  void ScriptToData(bool needUpdateAll, bool isPlayer);
  const Records& UploadBuildData() const { return mBuildingData; }
  // For the level editor: what it saves lasts until the program ends.
  bool SaveLevelLocal(const std::string& id);
  bool SaveToFile(const std::string& id, const std::string& layout);

  // One entry; none when it has no kind.
  static std::shared_ptr<JsonMap> DataToJson(const ObjectData& record);
  static std::shared_ptr<ObjectData> JsonToData(const JsonMap& entry);
  static std::shared_ptr<ObjectData> HashtableToData(const JsonMap& entry);

  static void FreeSameWorkerFromBuilding(const std::vector<std::shared_ptr<HutData>>& huts);
  static bool IsUpgrading(const std::vector<int>& buildings, int uid);
  static int ComparerBuildData(const ObjectData& a, const ObjectData& b);  // order of creation

  void onWake() override;

 private:
  Records mBuildingData;  // of the last layout read or written
  DESCRIBED(QELDataManager)
};
