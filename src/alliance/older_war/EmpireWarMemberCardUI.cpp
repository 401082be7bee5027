/*
 * One row of the member list: attacks by day, stars and a button for buying a further attack. Init
 * fills the labels and decides whether the button shows. A click opens a gem prompt holding a
 * BuyAttackChance, and the request goes out only when the player confirms there.
 */
#include "alliance/older_war/EmpireWarMemberCardUI.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/older_war/EWarEvent.h"
#include "alliance/older_war/EmpireWarUI.h"
#include "alliance/older_war/RequestBaseStatus.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"

using Conf::LangMappingKeys;
using EWarEvent::Settings;

DESCRIBE(EmpireWarMemberCardUI, Component) {
  PARTS(m_Rank, m_PlayerName, m_Days, m_Star, m_BtnBuyAttackChance);
  HANDLERS(OnBuyAttackChanceClick);
}

// On the present day of the war; none before there is one.
static const EWarEvent::MemberStatusInfo* today(const EWarEvent::MemberInfo& member) {
  const auto& war = EWarEvent::Data::sInstance();
  return war ? member.On(war->mDay) : nullptr;
}

void EmpireWarMemberCardUI::Init(EmpireWarUI* root,
                                 const std::shared_ptr<EWarEvent::MemberInfo>& memberInfo) {
  mMessageReceiver = root;
  mMemberInfo = memberInfo;
  m_Rank->text(std::to_string(memberInfo->mRank));
  m_PlayerName->markup = false;
  m_PlayerName->text(memberInfo->mName);
  for (int day = 0; day < m_Days.size(); ++day) {
    const auto* const attacks = memberInfo->On(day);
    // One attack made and one bought gives "1/3", as two are free each day. A label beyond the
    // member's days is left empty.
    m_Days[day]->text(
        attacks ? fmt::format("{}/{}", attacks->mAttackCount, attacks->MaxAttackCount()) : "");
  }
  m_Star->text(std::to_string(memberInfo->mAttackedStar));

  // The leading colons are needed because the local variable hides the function of the same name.
  const PlayerData& player = ::player();
  const auto* const attacks = today(*memberInfo);
  // The leader can buy on any member's row until 2 are bought for that day. With no entry for the
  // day, both conditions are false and the button is hidden.
  const bool asLeader = player.GuildInfo->Job == PlayerManager::cJobCaesar && attacks &&
                        attacks->mBoughtAttackCountCaeser < Settings::kBuyAttackMaxCountCaeser;
  // On the player's own row, whatever the job, until 1 is bought.
  const bool forSelf = memberInfo->mUid == player.GUID && attacks &&
                       attacks->mBoughtAttackCountSelf < Settings::kBuyAttackMaxCountSelf;
  m_BtnBuyAttackChance->active(asLeader || forSelf);
}

void EmpireWarMemberCardUI::OnBuyAttackChanceClick() {
  constexpr int soldOut = 99999999;
  // Looked up again on the click, because the war's day may have moved on since Init.
  const auto* const attacks = today(*mMemberInfo);
  if (!attacks) return;
  int price = soldOut;
  if (attacks->mBoughtAttackCountSelf < Settings::kBuyAttackMaxCountSelf) {
    price = Settings::kBuyAttackCountDiamondsSelf;
  } else if (attacks->mBoughtAttackCountCaeser < Settings::kBuyAttackMaxCountCaeser) {
    price = Settings::kBuyAttackCountDiamondsCaeser;
  }
  constexpr bool overTheWindow = true;
  // The same price goes into the request and into the question, so the player confirms the amount
  // that is sent.
  QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
      std::make_shared<BuyAttackChance>(mMemberInfo->mUid, price),
      text::format(LangMappingKeys::EWAR_DC_BUY_ATTACK_CHANCE(), {price}), overTheWindow);
}

DESCRIBE(EmpireWarMemberCardUI::BuyAttackChance, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
  FIELDS(mUid, mDiamond);
}

void EmpireWarMemberCardUI::BuyAttackChance::Confirm() {
  // The namespace is required: inside this struct the bare name means the struct itself, not the
  // request.
  askBackendForAnyAnswer(std::make_shared<EWarEvent::BuyAttackChance>(mUid, mDiamond));
}
