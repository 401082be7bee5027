// The state of the layout editor, from the moment a screen asks for it until the player leaves:
// which layout is edited, the buildings that are still to place, and all requests to the server.
// The scene itself belongs to CustomMapSceneManager, the cards to UIBuildCardManager.
#pragma once

#include "base_ui/simulators/ASimulator.h"
#include "core/json/JsonValue.h"

enum QELObjectID : int;
struct ObjectData;

namespace ZVTools {

// A card: the buildings of one kind, level and rune that are not placed yet.
struct VirtualSceneSimulator_BuildCardData {
  int level = 0;
  int rune_level = 0;  // of walls
  QELObjectID type{};
  std::vector<std::shared_ptr<ObjectData>> data;

  bool SameBuildTypeAndLevel(const ObjectData& srcDt) const;
  DESCRIBED(VirtualSceneSimulator_BuildCardData)
};

// A building of a stored layout.
struct VirtualSceneSimulator_LocalBuildData {
  int objectID = 0;
  int uniqueID = 0;  // in the home base
  int leftTopPos = 0;
  int heroId = 0;  // of a rally point
  DESCRIBED(VirtualSceneSimulator_LocalBuildData)
};

class VirtualSceneSimulator : public ASimulator {
 public:
  using BuildCardData = VirtualSceneSimulator_BuildCardData;
  using LocalBuildData = VirtualSceneSimulator_LocalBuildData;
  using CardList = std::vector<std::shared_ptr<BuildCardData>>;
  using BuildList = std::vector<std::shared_ptr<ObjectData>>;
  using LayoutList = std::vector<std::shared_ptr<LocalBuildData>>;
  // The cards, and the buildings that the stored layout places.
  using CardsDlg = Delegate<void(const CardList& cards, const BuildList& saved)>;

  enum class VSSk : int {
    None = 0,
    Enter = 1,
    WaitingData = 2,  // for the stored layout
    Build = 3,
    Done = 4,
    Exit = 5
  };
  enum class MapMode : int { None = 0, Home = 1, EWar = 2, Championship = 3 };

  void Update() override;
  void SetMapMode(MapMode md, int slot);  // slot: of the home's three layouts
  void SetToEnter(const CardsDlg& dlg);
  void SetToBuild() { mState = VSSk::Build; }
  void SetToExit();
  bool InEWarMap() const { return mMode == MapMode::EWar; }
  bool InHomeMap() const { return mMode == MapMode::Home; }
  bool IsInVirtualScene() const { return mState != VSSk::None && mState != VSSk::Exit; }

  // The player's buttons. False when the layout is not fit for that; the player was told why.
  bool SaveMapToServer(const Action& saved = {});
  bool SaveAndApplyToServer();
  bool ApplyCurrentMapToBuildScene(const Action& leave);
  bool GetEWarMap();
  bool IsMapPerfect() const;                                // everything stands in its place
  bool HasLayout() const { return mState == VSSk::Build; }  // the stored one has come

 private:
  void OnEnter();
  void LoadDataFromBuildScene();
  void AddToCards(const std::shared_ptr<ObjectData>& record);
  void LoadMapFromServer();
  void ReadyForCustomMap(const LayoutList& map);
  std::shared_ptr<ObjectData> RemovedBuildDataFromCards(const LocalBuildData& row);
  std::optional<JsonList> ConvertToLocalBuildData() const;  // none outside the editor's scene
  void SendToApply(const Action& applied);
  template <class Request, class... Args>
  void Load(const Args&... args);
  template <class Request, class... Args>
  void Save(const Action& saved, const Args&... args);
  void ApplyToHome();
  // Copies numbers, not lists or references.
  static std::shared_ptr<ObjectData> CopyProperties(const ObjectData& record);
  static LocalBuildData CopyToLocal(const ObjectData& record);

  VSSk mState = VSSk::None;
  MapMode mMode = MapMode::None;
  int mSlot = 0;
  CardList mBldCards;
  BuildList mLocalBlds;
  CardsDlg mDlgCards;
  DESCRIBED(VirtualSceneSimulator)
};

}  // namespace ZVTools
