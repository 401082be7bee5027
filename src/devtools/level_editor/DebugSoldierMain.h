// Edits the troops of the alliance castle, one card for each kind.
#pragma once

#include "engine/object/Component.h"

class DebugSoldierMain;
class EmpireCastle;
class Grid;
class Label;
class PopupList;
class TextInput;

class DebugSoldierCard : public Component {
 public:
  Ref<PopupList> soldierList;  // item k stands for troop 202 + k
  Ref<TextInput> lblNum, lblLevel;
  int SoldierType = 0, SoldierNum = 0, SoldierLevel = 0;

  void InitDebugSoldierCard(DebugSoldierMain* mainScript, int type, int num, int level);
  void OnSelectionChange(const std::string& select);
  void OnSubmitLevel(const std::string& input);
  void OnSubmitNum(const std::string& input);
  void OnClickRemove();

 private:
  Ref<DebugSoldierMain> mMainScript;
  DESCRIBED(DebugSoldierCard)
};

class DebugSoldierMain : public Component {
 public:
  Ref<Label> soldierInfo;
  Ref<Node> card;
  Ref<Grid> grid;

  void OnClickGet();
  void OnClickOK();
  void OnClickAdd();
  void OnClickRemove(Node* removeCard);
  void Clear();  // the cards and the troops

 private:
  std::vector<Ref<DebugSoldierCard>> cardList;
  Ref<EmpireCastle> edited;  // the castle that "Get" has read, which "OK" writes to

  void AddCard(int type, int num, int level);
  Routine LayOutLater();
  void RemoveAll();
  DESCRIBED(DebugSoldierMain)
};
