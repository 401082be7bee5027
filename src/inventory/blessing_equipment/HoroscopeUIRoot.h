// The equip window: blessings are dragged from the bag onto a hero, a kind of troops or a building,
// back, and onto each other to compose them. The backend decides; the window follows its replies.
#pragma once

#include "net/requests/AskBackend.h"
#include "ui/windows/NewBaseUI.h"

class Army;
class BlessEquipmentSpace;
class EquipInfo;
class Hero;
class HoroscopeComposeSetting;
class HoroscopeItem;
class HoroscopeSelect;
class HoroscopeSpace;
class PopBlessComposeTip;
class PopBlessItemInfo;
class QELBuilding;
enum QELObjectID : int;
enum class BlessingItemManager_ItemPlace : int;
struct BlessingItemData;
struct NewBaseEvent;
struct ObjectData;

enum class HoroscopeUIRoot_ModelType : int { None = 0, Hero = 1, Army = 2, Building = 3 };

struct HoroscopeUIRoot_ArmyIgnoreConf {
  std::string blessing_ignore_army_types;

  const std::vector<QELObjectID>& BarrackIds();

 private:
  std::shared_ptr<std::vector<QELObjectID>> barrackIds;
  DESCRIBED(HoroscopeUIRoot_ArmyIgnoreConf)
};

class HoroscopeUIRoot : public NewBaseUI {
 public:
  using ModelType = HoroscopeUIRoot_ModelType;
  using ArmyIgnoreConf = HoroscopeUIRoot_ArmyIgnoreConf;

  static constexpr int ReleaseFrame = 2;  // steps from a release to its judgement

  Ref<Node> HoroscopePrefab, SpacePrefab, SelectPrefab, ArmyPrefab;  // templates
  Ref<Node> SettingPrefab, ComposeTipPrefab;
  Ref<BlessEquipmentSpace> Space_1, Space_2;
  Ref<EquipInfo> info_1;
  Ref<PopBlessItemInfo> PopHoroscopeInfo;
  Ref<Node> SpacePanel, SpaceGird, SelectPanel, ViewPanel, PopPanel;
  Ref<Node> EditPanel, ScreenMask;
  Ref<Node> Btn_Desc;

  void init(ModelType type);
  void init(ModelType type, QELBuilding* building);
  void init(ModelType type, int armyId);
  void Close() override;
  void onStep() override;

  void OnCloseClick();
  void OnClickSelectHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void OnClickCompound();
  void OnClickSetting();
  void OnClickGoBless();
  void InitBlessLimitView();
  void OnBlessLimitDescClick();
  void OnBlessLimitCloseClick();
  void ForceDelectBlessing(const std::shared_ptr<BlessingItemData>& data);

 private:
  using ItemPtr = std::shared_ptr<BlessingItemData>;

  // The function also hears of refusals. What was dragged goes back then, without a word.
  template <class Request, class Function>
  void send(const std::shared_ptr<Request>& request, Function answered) {
    askBackendForAnyAnswer(this, request, [answered](const auto& reply) { answered(*reply); });
  }

  // Who can carry blessings.
  void listTargets();
  void addTarget(ModelType type, const std::shared_ptr<ObjectData>& data);
  void addTroops(int buildingKind);
  HoroscopeSelect* selected() const;  // none when nobody can
  std::string targetId() const;
  BlessingItemManager_ItemPlace targetPlace() const;
  void select(int number);
  void showModel();
  void showHero(int heroId);
  void showBuilding(int objectId);
  void showSlots();
  void showInfos();
  std::array<BlessEquipmentSpace*, 2> slots() const { return {Space_1.get(), Space_2.get()}; }

  // The bag.
  void askForBag();
  void showBag();
  Routine createViews(std::vector<ItemPtr> items);
  HoroscopeItem* createView(const ItemPtr& item, BlessEquipmentSpace& space);
  void putInto(BlessEquipmentSpace& space, HoroscopeItem* view, const ItemPtr& item);
  void putIntoBag(HoroscopeItem* view, const ItemPtr& item);
  void takeOut(HoroscopeItem* view);  // of its place and the list
  void removeView(HoroscopeItem* view);

  // Dragging. Until the backend has agreed, everything stays as it was.
  void onPress(const std::shared_ptr<NewBaseEvent>& evt);
  void onRelease(const std::shared_ptr<NewBaseEvent>& evt);
  void judgeDrop();
  void judgeDropFromBag();
  void judgeDropFromSlot();
  HoroscopeSpace* spaceBelow() const;  // of the bag
  void moveTo(const HoroscopeSpace& space);
  bool canEquip() const;  // tells the player why not
  void equip(int position);
  void takeOff(const HoroscopeSpace& space);
  void returnToBag(const ItemPtr& item);
  void takeTouches(const HoroscopeItem* only);  // none: all do
  void finishDrag();
  void giveBack();  // to where the drag began

  // Composing.
  void askToCompose(HoroscopeItem* used);
  void onCompose(const std::shared_ptr<NewBaseEvent>& evt);
  void compose(HoroscopeItem& dragged, HoroscopeItem& other, HoroscopeSpace& space,
               const ItemPtr& item);
  void onVipCompose(const std::shared_ptr<NewBaseEvent>& evt);
  void onComposeCancelled(const std::shared_ptr<NewBaseEvent>& evt);
  void askForQuality();
  void onSettingClosed(const std::shared_ptr<NewBaseEvent>& evt);
  PopBlessComposeTip& composeTip();
  static void tellHighestLevel(int code);  // that nothing more can be gained

  std::vector<Ref<HoroscopeSpace>> listSpaces;  // by position in the bag
  std::vector<Ref<HoroscopeSelect>> listSelects;
  std::vector<Ref<HoroscopeItem>> listItems;
  Ref<Node> modelTrans;             // the selected target
  Ref<HoroscopeItem> needMoveItem;  // pressed, dragged or waiting for a reply
  Ref<HoroscopeComposeSetting> PopSetting;
  Ref<PopBlessComposeTip> popBlessComposeTip;
  ModelType currModelType = ModelType::None;
  Ref<QELBuilding> currBuilding;
  int currArmyID = -1;
  int maxSize = 0;
  int currSelectNumber = 0;
  int limitQuality = 1;  // up to which blessings are composed by themselves
  int currReleaseFrame = 0;
  bool isReleaseDelay = false;
  std::shared_ptr<ArmyIgnoreConf> mIgnoreCnf;
  DESCRIBED(HoroscopeUIRoot)
};
