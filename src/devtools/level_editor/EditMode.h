// The level editor: opens a stored map in the home-base scene, adds buildings and saves the layout.
#pragma once

#include "engine/object/Component.h"

class BuildSceneManager;
class DebugSoldierMain;
class Label;
class PanelEdit;
class PopupList;
enum QELObjectID : int;

class EditMode : public Component {
 public:
  Ref<PopupList> m_MapList;
  Ref<Node> SaveObject, SaveServerObject;
  Ref<Label> version;
  Ref<PanelEdit> panelEdit;
  Ref<DebugSoldierMain> soldierMain;

  void onWake() override;
  void onStart() override;
  void onEnable() override;
  void OnMapSelectionChange(const std::string& item);
  void OnMessageOpenClick();
  void OnSaveClick();
  void OnSaveServerClick();
  void OnSaveServerConfirmClick(int ret);  // 1 OK, 0 Cancel
  void CreateBuilding(QELObjectID objectID);
  void CreateMainBase();
  void CreateWall();
  void CreateHut();
  void CreateCampsite();
  void CreateMine();

 private:
  void ShowSaveButton(bool server);

  std::string mLoadedMapId, mSelectedMapId;
  Ref<BuildSceneManager> mOpenIn;  // the scene with the loaded map
  DESCRIBED(EditMode)
};
