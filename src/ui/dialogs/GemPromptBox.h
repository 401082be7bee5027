// Asks before gems are spent, or when something costs more than the player has. It has one page for
// each case. Its buttons go on through the home base's scene manager, or through the object that
// the caller gave.

// What is bought once the player agrees.
#pragma once

#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"
#include "ui/windows/QuvUIBase.h"

class Image;
class Label;
class Node;
class UILabelEx;
class ZVSnsEvent;

struct GemPromptBox_IConfirmUseDiamond {
  virtual ~GemPromptBox_IConfirmUseDiamond() = default;
  virtual void Confirm() = 0;
  virtual int payDiamondCount() const = 0;
  virtual bool stillNeeded() const { return true; }  // the game went on while the question stood
  DESCRIBED(GemPromptBox_IConfirmUseDiamond)
};

// From the gameplay settings.
struct GemPromptBox_ExchangeResConf {
  int exchangeResByServer = 0;  // above 0 the server buys resources
  DESCRIBED(GemPromptBox_ExchangeResConf)
};

class GemPromptBox : public QuvUIBase {
 public:
  using IConfirmUseDiamond = GemPromptBox_IConfirmUseDiamond;
  using ExchangeResConf = GemPromptBox_ExchangeResConf;
  using Callback = std::shared_ptr<IConfirmUseDiamond>;

  // The pages.
  Ref<Node> needMoreResRoot, enterGemShopRoot, freeUpBuilderRoot, confirmUseDiamond,
      recoverHeroHPRoot, confirmMulUpgradeRoot, confirmUseStar, confirmUseRes, cancelUpgradeRoot;
  Ref<UILabelEx> moreGemInfo;
  Ref<Label> moreGemNum, freeUpGemNum;
  Ref<Label> confirmUseDiamondMsg, confirmUseDiamondNum;
  Ref<Image> heroIcon;
  Ref<Label> recoverGemNum;
  Ref<Node> recoverGemBtn, recoverItemBtn, recoverCardBtn;
  Ref<Label> confirmResourceNum;
  Ref<Label> confirmUseStarMsg, confirmUseStarNum;
  Ref<Label> confirmUseResMsg, confirmUseResNum;
  Ref<Label> cancelUpgradeTitle, cancelUpgradeContent;
  Ref<Node> resIronGold, resIronFood, resIronIron, resIronDiamond;

  void NeedMoreRes(Resource type, int resourceNum, int gemNum);
  void EnterGemShop();
  void FreeUpBuilder(int gemNum);
  void ConfirmUseDiamond(const Callback& callback);
  void ConfirmUseDiamond(const Callback& callback, const std::string& msg, bool multiPurchase);
  void ConfirmUseResource(const Callback& callback, const std::string& msg, bool multiPurchase,
                          Resource type);
  void ConfirmUseStar(const Callback& callback, const std::string& msg);
  void ConfirmUseRes(const Callback& callback, const std::string& msg, Resource res);
  void RecoverHeroHP(QELObjectID objectID, int gemNum, int itemNum);
  void ConfirmMultiUpgrade(int resNum);
  void CancelUpgrade(int level);  // 0: a building that does not stand yet
  void SetRecoverHPDlg(const Action& dlg);
  void NotifyRecoverHP();
  void CloseAll();

  void GemExchangeResource();
  void EnterShop();
  void FreeUp();
  void UseDiamond();
  void UseStar();
  void UseRes();
  void RecoverHP();
  void RecoverHPByItem();
  void RecoverHPByVipItem();
  void MultiUpgrade();
  void Canceled();
  void OnClickClose();
  void OnExchangeResRecevied(const std::shared_ptr<ZVSnsEvent>& evt);

 private:
  bool IsQuestion() const override { return true; }
  void Show(const Ref<Node>& page, bool closeOthers);

  // What is missing, and what it costs.
  Resource mResource = RESOURCE_Gold;
  int mGemNum = 0, mResourceNum = 0;
  Resource mPaidWith = RESOURCE_Diamond;  // on the diamond page
  Callback mConfirmUseDiamondCallback, mConfirmUseStarCallback, mConfirmUseResCallback;
  QELObjectID mRecoverHeroID = ID_None;
  Action mRecoverHPDlg;  // called once
  DESCRIBED(GemPromptBox)
};
