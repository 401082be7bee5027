// The blessing window: gods give blessings for gold, some for gems; what was drawn lies on a tray,
// from where it is sold or picked up into the bag.
#pragma once

#include "ui/windows/NewBaseUI.h"

class Camera;
class GodOfBlessing;
class HoroscopeItem;
class Label;
class PopClickHoroscope;
class ZVSnsEvent;
enum class BlessingItemManager_ItemPlace : int;
struct BlessingItemData;
struct NewBaseEvent;

class BlessingUI : public NewBaseUI {
 public:
  Ref<Node> GodOfBlessing, HoroscopePrefab, PopClickUI, PopTip;  // templates
  Ref<Label> PlayerGem, PlayerGold, TxtVipTime;
  Ref<Node> GodGird, PrefabGird;
  Ref<Node> BtnMingGe;  // the bag
  Ref<Node> NoClickPanel, ScreenMask;
  Ref<Node> Btn_Bless;

  void init();
  void Close() override;
  void onStep() override;

  void ClickVipBless();
  void ClickPickUpAll();
  void ClickSaleAll();
  void ClickGoBag();
  void OnCloseClick();

  static Color GetBlessingColor(int quality);
  static std::string GetBlessingLevelVal(const BlessingItemData& item);
  static std::string GetBlessingLevelVal(const std::string& code, int level);

  static std::vector<Ref<Camera>>& sSceneCameras();  // off while the window is open

 private:
  void onBlessOnceHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void onSummonHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void onClickHoroscopeHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void sendBlessSellOnce(const std::shared_ptr<NewBaseEvent>& evt);
  void sendBlessToBagOnce(const std::shared_ptr<NewBaseEvent>& evt);
  void closePopClickPanel(const std::shared_ptr<NewBaseEvent>& evt);
  void snsReceived(ZVSnsEvent& answered);
  struct Replies;

  void createGods();
  void ask(const std::shared_ptr<ZVSnsEvent>& request);
  void send(const std::shared_ptr<ZVSnsEvent>& request);
  void askForData();
  void unblock();  // takes touches again
  void summon(int price, bool noMoreTips);
  Routine createViews(std::vector<std::shared_ptr<BlessingItemData>> items);  // one after the other
  void showTimes();
  void setGodStatus(const std::vector<std::string>& list);
  bool checkPlaceIsEnough(BlessingItemManager_ItemPlace place);  // tells the player when not
  void onPickUpHandler(const BlessingItemData& item);            // lets it fly to the bag
  void move();

  std::vector<Ref<::GodOfBlessing>> listGods;
  std::vector<Ref<HoroscopeItem>> listHoroscopes;      // on the tray
  std::vector<Ref<HoroscopeItem>> listMoveHoroscopes;  // on their way to the bag
  Ref<PopClickHoroscope> popClickPanel;
  int maxSize = 0, freeBagSize = 0, vipTimes = 0;
  int gold = 0, gem = 0;
  int mEnableVipBlessing = 0;
  bool isMoving = false;
  bool mNoGemTip = false;  // the player does not want to be asked again
  std::string baseVipTimes;
  DESCRIBED(BlessingUI)
};
