// The blessing window: gods give blessings for gold, some for gems; what was drawn lies on a tray,
// from where it is sold or picked up into the bag.
#pragma once

#include "net/requests/AskBackend.h"
#include "ui/windows/NewBaseUI.h"

class Camera;
class GodOfBlessing;
class HoroscopeItem;
class Label;
class PopClickHoroscope;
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
  using Items = std::vector<std::shared_ptr<BlessingItemData>>;

  // Codes of the backend.
  enum Refused : int {
    GodClosed = -30001,
    BagFull = -30002,
    TrayFull = -30003,
    ItemUnknown = -30004,
    NoGold = -30005,
    QualityTooLow = -30007,
    NoTimesLeft = -30010
  };

  // The function takes what the backend answers when it has agreed. The window answers the
  // refusals that are named; after all others it only takes touches again.
  template <class Request, class Function>
  void ask(const std::shared_ptr<Request>& request, Function agreed,
           const std::set<Refused>& heeded = {}) {
    askBackendForAnyAnswer(this, request, [this, agreed, heeded](const auto& answered) {
      const auto reply = answered->Data();
      if (reply->code == 0) return agreed(*reply);
      unblock();
      if (heeded.contains(Refused(reply->code))) heed(Refused(reply->code));
    });
  }
  void heed(Refused code);
  static void tell(const char* key);
  void askForData();
  void unblock();  // takes touches again
  void setGold(int gold);
  void setGems(int gems);
  bool checkPlaceIsEnough(BlessingItemManager_ItemPlace place);  // tells the player when not

  // The gods.
  void createGods();
  void setGodStatus(const std::vector<std::string>& list);
  void showTimes();
  void onBlessOnceHandler(const std::shared_ptr<NewBaseEvent>& evt);
  template <class Request>
  void bless(const std::shared_ptr<Request>& request, const std::set<Refused>& heeded);
  void onSummonHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void summon(int price, bool noMoreTips);

  // The tray.
  void showTray();
  void addToTray(const Items& items);
  Routine createViews(Items items);  // one after the other
  void layoutTray();
  void onClickHoroscopeHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void closePopClickPanel(const std::shared_ptr<NewBaseEvent>& evt);
  void sendBlessSellOnce(const std::shared_ptr<NewBaseEvent>& evt);
  template <class Request>
  void sell(const std::shared_ptr<Request>& request, const std::set<Refused>& heeded = {});
  void sendBlessToBagOnce(const std::shared_ptr<NewBaseEvent>& evt);
  template <class Request>
  void pickUp(const std::shared_ptr<Request>& request, const std::set<Refused>& heeded = {});
  void onPickUpHandler(const BlessingItemData& item);  // lets it fly to the bag
  void move();

  std::vector<Ref<::GodOfBlessing>> listGods;
  std::vector<Ref<HoroscopeItem>> listHoroscopes;      // on the tray
  std::vector<Ref<HoroscopeItem>> listMoveHoroscopes;  // on their way to the bag
  Ref<PopClickHoroscope> popClickPanel;
  int maxSize = 0, freeBagSize = 0, vipTimes = 0;
  int gem = 0;
  int mEnableVipBlessing = 0;
  bool isMoving = false;
  bool mNoGemTip = false;  // the player does not want to be asked again
  std::string baseVipTimes;
  DESCRIBED(BlessingUI)
};
