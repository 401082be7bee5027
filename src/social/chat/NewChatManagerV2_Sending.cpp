/*
 * Sends what the player says, as lines to the alliance and as horns to the world, and opens the
 * windows for recruiting. It also picks the send panel of each channel and switches off buttons
 * that cannot be used, depending on whether horns are hidden and whether the player has a guild.
 * Horn counts come from SendHornManager and the player's data; when an item or the free horns
 * change, RefreshHorns redraws the numbers, the gift button and the preview button. Blocked
 * players are text entries in Settings, which IsBlocked reads and CountBlocks counts down.
 */
#include "alliance/guild/GuildCastleData.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/messages/GetGuildMsgRecordEvent.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/ConsumableConf.h"
#include "config/items/ItemConfManager.h"
#include "core/json/EnumExAttribute.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/store/Settings.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/Item.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd30010.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "scripting/Player2PlayerProxy.h"
#include "shop/window/ShopUI.h"
#include "social/alliance_social/UIRecruitPreview.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/chat/NewProvokePopupUI.h"
#include "social/chat/NewRecruitConditionPopUI.h"
#include "social/horns/ButtonEnableCD.h"
#include "social/horns/GlobalTimerManager.h"
#include "social/horns/SendHornManager.h"
#include "ui/dialogs/NewConfirmPopupUI.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using protocol::s2c::Scmd30010;
using HornType = SendHornManager::HornType;

namespace {

bool hideHorn() { return Conf::GameSettingsConfManager::Instance()->HideHorn(); }

// A text that each player reads in his own language, with a name in it.
std::string canned(const char* key, int variants, const std::string& name) {
  // The text is a key, a number and the name: "IET_WORLD_ASK_" with the name Bo can become
  // "IET_WORLD_ASK_1[az]Bo".
  return key + std::to_string(Random::between(1, variants)) + "[az]" + name;
}

bool isCastleComplete() {
  const auto base = ownCity();
  const Ref<EmpireCastle> castle = base ? base->empireCastle() : nullptr;
  // No base, no castle and data of another type all count as not complete.
  const auto record =
      castle ? std::dynamic_pointer_cast<GuildCastleData>(castle->BuildingData()) : nullptr;
  return record && record->isComplete;
}

// Adds up what the player owns of each horn whose recruit_type is Cash: 2 of one and 3 of another
// give 5.
int hornGifts() {
  int owned = 0;
  for (const auto& horn : Conf::ItemConfManager::Instance()->cnf_item_horns) {
    if (horn->recruit_type != static_cast<int>(SendHornManager::RecruitTypeSk::Cash)) continue;
    owned += SendHornManager::instance()->GetHornNumber(horn->item_code);
  }
  return owned;
}

// The GUID keeps the lists of two players on the same device apart.
std::string blocksKey() { return "ShieldUID" + player().GUID; }

}  // namespace

// The panel of each channel

void NewChatManagerV2::ClearInputs() {
  for (const Ref<TextInput>& input : {ipMsg, WipMsg}) {
    if (input) input->text("");
  }
}

void NewChatManagerV2::ShowSendPanel(ChatType channel) {
  const bool world = channel == ChatType::WORLD_CHANNEL;
  const bool recruit = channel == ChatType::RECRUIT_CHANNEL;
  // With horns hidden each channel has a panel of its own, and the alliance's needs a guild. Each
  // call here throws away what has been typed, so it must not run merely to refresh numbers;
  // RefreshHorns calls this method only when horns are shown.
  if (hideHorn()) {
    ClearInputs();
    GSendPanelObject->active(channel == ChatType::EMPIRE_CHANNEL && HasGuild);
    WInputPanelObject->active(world);
    RSendPanelObject->active(recruit);
    return;
  }
  // With horns shown, the recruit channel shares the alliance's panel, and RSendPanelObject stays
  // hidden.
  GSendPanelObject->active((channel == ChatType::EMPIRE_CHANNEL || recruit) && HasGuild);
  WSendPanelObject->active(world);
  RSendPanelObject->active(false);
  // Null for the other channels as well, so the one check below ends the method for them too.
  const Ref<GlobalTimerManager> timers = world ? GlobalTimerManager::instance() : nullptr;
  if (!timers) return;
  // A delay that is still running is left alone; only one that is already at 0 is set again.
  if (timers->AskHornDelay() == 0) timers->AskHornDelay(0);
  if (timers->InviteHornDelay() == 0) timers->InviteHornDelay(0);
}

void NewChatManagerV2::CountHorns() {
  // RefreshHorns only reads the numbers, so they have to be counted anew before it.
  SendHornManager::instance()->InitHornNumber();
  RefreshHorns();
}

void NewChatManagerV2::OnItemChanged(const std::shared_ptr<Inv::Item>& item) {
  // Stands ahead of the loop because the loop may return early, and a red packet is none of the
  // horns it looks for.
  CheckRedPacketSystem();
  for (const HornType kind : {HornType::askHorn, HornType::inviteHorn, HornType::worldHorn}) {
    // One match is enough, since CountHorns counts and redraws everything. Other items cause no
    // recount.
    if (item && item->item_code == EnumExAttribute::GetName(kind)) return CountHorns();
  }
}

void NewChatManagerV2::EnableSend(Node& panel, bool on) {
  Node* const button = panel.find("btnSend");
  if (!button) return;
  // Being grey is only the look. The collider is what stops a tap, and OnUseWorldHorn reads it to
  // turn Enter away as well.
  if (auto* const touch = button->get<BoxCollider>()) touch->enabled(on);
  if (auto* const plate = button->find<Image>("Background")) plate->grey = on ? 0 : 1;
}

void NewChatManagerV2::RefreshHorns() {
  const SendHornManager& horns = *SendHornManager::instance();
  if (hideHorn()) {
    // A negative FreeHorn counts as none: 3 horns and -1 free ones show 3, while 3 and 2 show 5.
    const int total = horns.WorldHornNumber() + std::max(player().FreeHorn, 0);
    QuvUIUtility::SetLabel(WInputPanelObject.get(), "Talk/L_HornNumber", std::to_string(total));
    // This is also what switches the button on again after OnUseWorldHorn has switched it off,
    // provided that a horn is left.
    EnableSend(*WInputPanelObject->find("Talk"), total > 0);
  } else {
    QuvUIUtility::SetLabel(WSendPanelObject.get(), "L_askNumber",
                           std::to_string(horns.AskHornNumber()));
    QuvUIUtility::SetLabel(WSendPanelObject.get(), "L_inviteNumber",
                           std::to_string(horns.InviteHornNumber()));
    // Goes through ShowSendPanel for the sake of the horn delays, which it handles for the world
    // channel alone.
    if (currChatChannel == ChatType::WORLD_CHANNEL) ShowSendPanel(currChatChannel);
  }
  const int free = std::max(HasGuild ? player().FreeRecruitNumber : player().FreeAskNumber, 0);
  QuvUIUtility::SetLabel(RSendPanelObject.get(), "L_HornNumber", std::to_string(free));
  // A member needs the right to invite, whatever the free number is. A player without a guild
  // needs both a free ask and a complete castle. OnClickRecruit then looks at the free number in
  // either case.
  EnableSend(*RSendPanelObject,
             HasGuild ? QuvUIUtility::HasPermissionOfInvited() : free > 0 && isCastleComplete());
  RefreshHornGifts();
}

// Talking

void NewChatManagerV2::OnClickSendMessage() {
  ClosePopups();
  if (!HasGuild || !ipMsg) return;
  const std::string line = ipMsg->text();
  // Only the check uses the trimmed text; the line goes on as it was typed, with the spaces at its
  // ends.
  if (text::trim(line).empty()) {
    showRedTip(LangMappingKeys::MSG_INPUT_IS_EMPTY(), 2);
    return ipMsg->text("");
  }
  // Asked only when the line is fit to send. If the answer is no, the text stays in the input for
  // another try.
  if (!sendBtnCD->ClickEmpireCD()) return;
  const auto request = std::make_shared<SendGuildMsgEvent>();
  // The request gets the line as CheckBanString returns it, not the raw input.
  request->SetRequestData(SnsGlobal::instance()->CheckBanString(line));
  ipMsg->text("");
  askBackend(this, request, [](const auto& /*the line comes back over the link*/) {});
}

// Also by Enter, which does no more than the button.
void NewChatManagerV2::OnUseWorldHorn() {
  auto* const touch = WInputPanelObject->find<BoxCollider>("Talk/btnSend");
  // The button is off while a horn is on its way or when none is left, and Enter must not get past
  // that.
  if (touch && !touch->enabled()) return;
  // With townLevel at 5, a town centre of level 4 gets the tip and one of level 5 may talk.
  if (player().GetTownCenterLevel() < townLevel) {
    showTip(text::format(LangMappingKeys::SCM_ChatTownLvLimit(), {townLevel}));
    return;
  }
  const std::string line = WipMsg->text();
  if (text::trim(line).empty()) {
    showRedTip(LangMappingKeys::MSG_INPUT_IS_EMPTY(), 2);
    return WipMsg->text("");
  }
  ClosePopups();
  if (!sendBtnCD->ClickWorldCD()) return;
  // Free horns go first: with 1 free and 4 owned, the free one is used and the 4 remain.
  if (player().FreeHorn < 1) {
    SendHornManager::instance()->SendHorn(HornType::worldHorn, line);
  } else {
    SendHornManager::instance()->SendHornUseFree(line);
  }
  if (touch) touch->enabled(false);  // until the answer is there
}

void NewChatManagerV2::OnUseAskHorn() {
  ClosePopups();
  SendHornManager::instance()->SendHorn(HornType::askHorn,
                                        canned("IET_WORLD_ASK_", 2, player().GetNickName()));
}

// Carries the guild's name, where the ask horn carries the player's own.
void NewChatManagerV2::OnUseInviteHorn() {
  ClosePopups();
  SendHornManager::instance()->SendHorn(
      HornType::inviteHorn, canned("IET_WORLD_INVITE_", 2, player().GuildInfo->GuildName));
}

// Other windows ask for this as well, while the chat is closed.
void NewChatManagerV2::Provoke(const std::string& name, bool isPlayer) {
  // The same message slides the chat in and out, so it may only be sent while the chat is closed;
  // SlideAway sends it under the opposite condition.
  if (!isDisplay) node().send("OnClickMove");
  Ref(ProvokeSelect->get<NewProvokePopupUI>())->Init(name, isPlayer);
}

void NewChatManagerV2::ProvokePerson(const std::string& name) { Provoke(name, true); }

void NewChatManagerV2::ProvokeGuild(const std::string& name) { Provoke(name, false); }

void NewChatManagerV2::ConfirmSendProvokePerson(const std::string& name) {
  SendHornManager::instance()->SendHorn(HornType::provokeHorn,
                                        canned("IET_PROVOKE_PERSON_", 3, name));
}

void NewChatManagerV2::ConfirmSendProvokeGuild(const std::string& name) {
  SendHornManager::instance()->SendHorn(HornType::provokeHorn,
                                        canned("IET_PROVOKE_GUILD_", 3, name));
}

void NewChatManagerV2::SlideAway() {
  if (isDisplay) node().send("OnClickMove");
}

void NewChatManagerV2::goShopUI() {
  ClosePopups();
  SlideAway();
  Ref(QuvGameManager::instance()->ShopUI->get<ShopUI>())
      ->Init(player().GetGem(), player().GetGold(), player().GetFood(), player().GetIron());
}

void NewChatManagerV2::OnClickBuyHorn() { goShopUI(); }

// Recruiting

Ref<NewRecruitConditionPopUI> NewChatManagerV2::OpenRecruiting() {
  // The player's card and an earlier recruiting window go first, so that mRecruiting can stand for
  // the only open one.
  VisitPlayerClose();
  CloseRecruiting();
  const auto popup = QuvUIUtility::OpenUI<NewRecruitConditionPopUI>(
      pfbRecruitCondition ? &pfbRecruitCondition->node() : nullptr, PopRoot.get(), "LegacyUis",
      "NewRecruitConditionPopUI");
  // position sets all three coordinates, so z is replaced afterwards; the other way round the -10
  // would be lost.
  popup->node().position(StaticPoint->position());
  Vec3 place = popup->node().localPosition();
  place.z = -10;
  popup->node().localPosition(place);
  popup->node().active(true);
  popup->init(HasGuild, sendBtnCD.get());
  return mRecruiting = popup;
}

void NewChatManagerV2::CloseRecruiting() {
  if (mRecruiting) mRecruiting->OnClickClose();
}

void NewChatManagerV2::OnClickRecruit() {
  // Without a free number left the click does nothing. Members and players without a guild have
  // separate numbers.
  if ((HasGuild ? player().FreeRecruitNumber : player().FreeAskNumber) > 0) OpenRecruiting();
}

void NewChatManagerV2::RefreshHornGifts() {
  const int owned = hornGifts();
  btnHornGift->active(true);
  // The button turns grey instead of disappearing, and OnHornGiftsClick answers the same two
  // cases, no guild and no gift, with a tip.
  QuvUIUtility::SetSpriteGray(btnHornGift.get(), HasGuild && owned > 0 ? 0 : 1, true);
  QuvUIUtility::SetLabel(btnHornGift.get(), "txtHornGifts", std::to_string(owned));
  RefreshPreviewButton();
}

// Shown while somebody has answered a gift of the player.
void NewChatManagerV2::RefreshPreviewButton() {
  using protocol::s2c::Scmd30010_HornGiftMessage;
  int answers = 0;
  for (const Message& message : dicMsgDatas[ChatType::RECRUIT_CHANNEL]) {
    const auto gift = std::dynamic_pointer_cast<Scmd30010_HornGiftMessage>(message);
    // Only the player's own gifts count: two of them with a current of 2 and 0 give 2, and the
    // button is shown.
    if (gift && gift->player_info.uid == player().GUID) answers += gift->message_body.current;
  }
  // Looked up by name if it has not been set. The search may find nothing, hence the second check.
  if (!btnPlayerPreview) btnPlayerPreview = RSendPanelObject->find("btnPlayerPreview");
  if (btnPlayerPreview) btnPlayerPreview->active(answers > 0);
}

void NewChatManagerV2::OnHornGiftsClick() {
  if (!HasGuild) return showTip(LangMappingKeys::PMT_JOIN_GUILD());
  if (hornGifts() < 1) return showTip(LangMappingKeys::IET_LackOfItems());
  OpenRecruiting()->InitHornGifts();
}

void NewChatManagerV2::OnHornPlayerViewClick() {
  if (recruitPreviewContainer->active()) return HidePreview();
  recruitPreviewContainer->active(true);
  // A preview that already lies below the container is taken first, and one is created only if
  // there is none. The reference is kept, so later clicks skip both steps.
  if (!mPlayerPreview) {
    mPlayerPreview = recruitPreviewContainer->firstBelow<QuvUI::UIRecruitPreview>(true);
  }
  if (!mPlayerPreview) {
    mPlayerPreview = openScreen<QuvUI::UIRecruitPreview>("LegacyUis", "UIRecruitPreview",
                                                         recruitPreviewContainer.get());
  }
  mPlayerPreview->node().active(true);
  mPlayerPreview->InitTestPlayers();
}

void NewChatManagerV2::infoClick() {
  if (!isCastleComplete()) return showRedTip(LangMappingKeys::SCM_REPIRECASTLE(), 2);
  ClosePopups();
  QuvGameManager::instance()->empireAndRankUI->InitOwn();
}

void NewChatManagerV2::OnSneerClick(const std::shared_ptr<QuvLua::SneerClderData>& data) {
  QuvLua::Player2PlayerProxy::Instance()->OpenFightPanel(data);
}

// Notices, and players whose messages are not shown

// What they have written goes at once. Their requests for troops and for help stay.
void NewChatManagerV2::ConfirmShield(const std::string& name) {
  // IsBlocked reads the list in Settings, so the player must have been entered there before this
  // runs. The name serves only the notice at the end.
  const auto isHidden = [this](const Message& one) {
    const bool isText = dynamic_cast<const Scmd30010::NewWorldMessage*>(one.get()) ||
                        dynamic_cast<const Scmd30010::NewInviteMessage*>(one.get());
    return isText && IsBlocked(one->player_info.uid);
  };
  for (auto& [channel, messages] : dicMsgDatas) {
    // All channels are cleaned, but RefreshChannel redraws only the one that is being shown.
    if (std::erase_if(messages, isHidden) > 0) RefreshChannel(channel);
  }
  Ref(ConfirmSelect->get<NewConfirmPopupUI>())->showSheild(name);
}

void NewChatManagerV2::ConfirmInvitation(const std::string& name) {
  Ref(ConfirmSelect->get<NewConfirmPopupUI>())->showInvitation(name);
}

void NewChatManagerV2::ComfirmProhibit() {
  Ref(ConfirmSelect->get<NewConfirmPopupUI>())->showProhibit();
}

bool NewChatManagerV2::IsBlocked(const std::string& uid) const {
  // An entry such as "+5" has an empty player part and would otherwise match.
  if (uid.empty()) return false;
  return std::ranges::any_of(Settings::texts(blocksKey()), [&](const std::string& entry) {
    // For "42+30" the part that is compared is "42". An entry without "+" is compared as a whole,
    // since find then gives npos.
    return entry.substr(0, entry.find('+')) == uid;
  });
}

// Each entry is a player, "+" and the minutes that are left.
void NewChatManagerV2::CountBlocks() {
  // Only time in which this is called counts, so a block does not run down while the game is
  // closed.
  ShieldTime += Clock::frameTime();
  if (ShieldTime < cMinute) return;
  ShieldTime = 0;
  const std::vector<std::string> blocked = Settings::texts(blocksKey());
  if (blocked.empty()) return;
  std::vector<std::string> left;
  for (const std::string& entry : blocked) {
    const auto end = entry.find('+');
    int minutes = 0;
    // An entry with 1 minute left ends here and is never written back as 0. Entries without "+" or
    // without a readable number are dropped as well.
    if (end == entry.npos || !text::parse(entry.substr(end + 1), minutes) || minutes <= 1) continue;
    // "42+30" becomes "42+29".
    left.push_back(entry.substr(0, end + 1) + std::to_string(minutes - 1));
  }
  if (left.empty()) {
    Settings::remove(blocksKey());
  } else {
    Settings::set(blocksKey(), left);
  }
}
