// The map of a pet raid: pages of bosses, one after the other.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class Image;
class UiRoot;

namespace QelPet {
class UIPetRaidCard;
struct ServerPetRaidModel;
}  // namespace QelPet

namespace QelPet {

// Which page is open.
struct UIPetRaidMap_ServerPetRaidModelDecorator {
  // May be null; the methods that read it test for that.
  std::shared_ptr<ServerPetRaidModel> model;
  // Only a starting value: InitMapView replaces it with the number of raidCards.
  int numPerPage = 4;
  // Counted from 0 and included, so 0 means that a single page can be opened.
  int maxShowPage = 0;

  int CurrentPage() const { return mCurPage; }
  void CurrentPage(int page);
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();
  int PageOfPresentStage() const;

 private:
  // Private so that each change passes through the setter, which tells the observers.
  int mCurPage = 0;
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(UIPetRaidMap_ServerPetRaidModelDecorator)
};

class UIPetRaidMap : public Component, public Gof::IQelObserver {
 public:
  using ServerPetRaidModelDecorator = UIPetRaidMap_ServerPetRaidModelDecorator;

  static constexpr const char* UIResName = "UIPetRaidMap";
  // UIPetRaidDesc opens its info pop-up under this name too.
  static constexpr const char* cUIDescName = "UIPetRaidPopupDesc";

  // The layout must fill this list; its size decides how many stages make a page.
  std::vector<Ref<UIPetRaidCard>> raidCards;  // of one page
  Ref<Node> uiHome, uiMaps;
  Ref<Node> btnLeft, btnRight;

  static Ref<UIPetRaidMap> OpenMapView(const std::shared_ptr<ServerPetRaidModel>& raid);
  static Ref<UIPetRaidMap> ReOpen();
  void OnDataChanged() override;
  void SetFullScreenSize(Image* sprite);
  void InitMapView(const std::shared_ptr<ServerPetRaidModel>& raid);
  void RefreshAllCards();
  void ShowMapUi();
  // The name is ignored. Call it after a change of page, since the page change itself does not
  // give the cards new stages.
  void InitRaidCards(const std::string& stageName);

  void OnEasyClick();
  void OnNormalClick();
  void OnDifficultyClick();
  void OnLeftClick();
  void OnRightClick();
  void OnCloseClick();
  void OnInfoDescClick();
  void OnPlayerViewClick();
  void OnInfoCloseClick();
  void OnRankClick() {}

 private:
  void ShowArrows();
  void KeepPanels();

  // Made by InitMapView. Refreshing, paging and dealing cards use it without a test, so they must
  // not run earlier.
  std::shared_ptr<ServerPetRaidModelDecorator> mData;
  bool mSvHomeActive = false, mSvMapActive = false;  // before a pop-up covered them
  // Looked up at the first SetFullScreenSize and kept from then on.
  Ref<UiRoot> mUIRoot;
  DESCRIBED(UIPetRaidMap)
};

}  // namespace QelPet
