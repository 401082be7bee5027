/*
 * Describes the prompt box that asks about spending gems and other resources, along with two small
 * types nested in its name. The box has one root part for each kind of question, such as
 * needMoreResRoot or freeUpBuilderRoot. Its methods come in two groups: calls that open a prompt
 * with amounts, a message or a callback, and handlers that answer the buttons.
 */
#include "ui/GemPromptBox.h"

DESCRIBE(GemPromptBox::IConfirmUseDiamond) {}

DESCRIBE(GemPromptBox::ExchangeResConf) { FIELDS(exchangeResByServer); }

DESCRIBE(GemPromptBox, QuvUIBase) {
  // The names ending in Root are the separate prompts; the rest are the labels, icons and buttons.
  PARTS(needMoreResRoot, enterGemShopRoot, freeUpBuilderRoot, confirmUseDiamond, recoverHeroHPRoot,
        confirmMulUpgradeRoot, confirmUseStar, confirmUseRes, cancelUpgradeRoot, moreGemInfo,
        moreGemNum, freeUpGemNum, confirmUseDiamondMsg, confirmUseDiamondNum, heroIcon,
        recoverGemNum, recoverGemBtn, recoverItemBtn, confirmResourceNum, confirmUseStarMsg,
        confirmUseStarNum, confirmUseResMsg, confirmUseResNum, cancelUpgradeTitle,
        cancelUpgradeContent, resIronGold, resIronFood, resIronIron, resIronDiamond);
  // OnExchangeResRecevied is spelled the same way here and in its definition, so change both or
  // neither.
  HANDLERS(OnClickClose, OnExchangeResRecevied, GemExchangeResource, EnterShop, FreeUp, UseDiamond,
           UseStar, UseRes, RecoverHP, RecoverHPByItem, RecoverHPByVipItem, MultiUpgrade, Canceled);
}

void GemPromptBox::NeedMoreRes(Resource /*type*/, int /*resourceNum*/, int /*gemNum*/) {
  NOT_BUILT();
}

void GemPromptBox::EnterGemShop() { NOT_BUILT(); }

void GemPromptBox::FreeUpBuilder(int /*gemNum*/) { NOT_BUILT(); }

void GemPromptBox::ConfirmUseDiamond(const Callback& /*callback*/) { NOT_BUILT(); }

// Adds a message and a multiPurchase flag to the shorter form above.
void GemPromptBox::ConfirmUseDiamond(const Callback& /*callback*/, const std::string& /*msg*/,
                                     bool /*multiPurchase*/) {
  NOT_BUILT();
}

// The callback comes by reference, so a copy is needed if it is to be called after this returns.
void GemPromptBox::ConfirmUseResource(const Callback& /*callback*/, const std::string& /*msg*/,
                                      bool /*multiPurchase*/, Resource /*type*/) {
  NOT_BUILT();
}

void GemPromptBox::ConfirmUseStar(const Callback& /*callback*/, const std::string& /*msg*/) {
  NOT_BUILT();
}

// The same arguments as ConfirmUseResource but for the multiPurchase flag. They are two separate
// methods, so pick the right one by name.
void GemPromptBox::ConfirmUseRes(const Callback& /*callback*/, const std::string& /*msg*/,
                                 Resource /*res*/) {
  NOT_BUILT();
}

// Carries both a gem price and an item count, since there are separate handlers for recovering by
// gems and by item.
void GemPromptBox::RecoverHeroHP(QELObjectID /*objectID*/, int /*gemNum*/, int /*itemNum*/) {
  NOT_BUILT();
}

void GemPromptBox::ConfirmMultiUpgrade(int /*resNum*/) { NOT_BUILT(); }

void GemPromptBox::CancelUpgrade(int /*level*/) { NOT_BUILT(); }

void GemPromptBox::SetRecoverHPDlg(const Action& /*dlg*/) { NOT_BUILT(); }

void GemPromptBox::NotifyRecoverHP() { NOT_BUILT(); }

void GemPromptBox::CloseAll() { NOT_BUILT(); }

void GemPromptBox::GemExchangeResource() { NOT_BUILT(); }

void GemPromptBox::EnterShop() { NOT_BUILT(); }

void GemPromptBox::FreeUp() { NOT_BUILT(); }

void GemPromptBox::UseDiamond() { NOT_BUILT(); }

void GemPromptBox::UseStar() { NOT_BUILT(); }

void GemPromptBox::UseRes() { NOT_BUILT(); }

void GemPromptBox::RecoverHP() { NOT_BUILT(); }

void GemPromptBox::RecoverHPByItem() { NOT_BUILT(); }

void GemPromptBox::RecoverHPByVipItem() { NOT_BUILT(); }

void GemPromptBox::MultiUpgrade() { NOT_BUILT(); }

void GemPromptBox::Canceled() { NOT_BUILT(); }

void GemPromptBox::OnClickClose() { NOT_BUILT(); }

// The one handler that takes an argument. The event arrives in a shared pointer, so it can be kept
// past the call if need be.
void GemPromptBox::OnExchangeResRecevied(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}
