/*
 * Runs the war map: opens it behind the clouds, loads the members of an alliance, builds their
 * houses and keeps the strip above them up to date. mSelUnionId decides which side is shown;
 * mPlayerData and mOppData hold what has been loaded of each, and the summary is drawn from the
 * own side alone. A side is chosen first and shown afterwards, because houses, colours and buttons
 * ask IsInOppoMap. News is merged into the held data every 300 seconds, and OnEnterNextState takes
 * the map from preparation to battle and on to the settlement.
 */
#include "alliance/war_map/EWarBattleMap.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarIntro.h"
#include "alliance/war/EWarTexts.h"
#include "alliance/war/GetUnionWarDataEvent.h"
#include "alliance/war_map/EWarBattleUI.h"
#include "alliance/war_map/EWarBlockHouse.h"
#include "alliance/war_results/EWarSettlement.h"
#include "alliance/war_results/EWarStatistics.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd30010.h"
#include "net/link/RefSocket.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/lists/UIDraggableColliderPanel.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace EWar {

DESCRIBE(EWarBattleMap, EWarBaseState, Gof::IObserver) {
  PARTS(title, dragMapPanel, sprBg, bgClder, enemyBgColor, opRoot, btnView, btnBattle,
        btnSendSoldier, txtName, txtCapacity, btnViewOppo, btnReturn, preplacedHouses, pfbHouse,
        pfbSoldierCard, popSelectSoldier, soldierRoot, uiRes, myMaxRes, sprCursor);
  HANDLERS(OnBlockhouseClick, OnPreBlockHouse, OnNextBlockHouse, OnViewOpponetMap, OnReturnMap,
           OnShowStatistics, OnInfoClick, OnClosedClick, SendEWarViewEvent, OnSendEWarBattleEvent,
           OnRequestSoldier, OnEWarMapViewTrigger, OnEWarBattleTrigger, OnReplayReceived);
}

// The map is built in the callback of the clouds. They stay until ShowSide or StayOnOwnSide fades
// them out, so every way a load can end has to reach one of the two.
void EWarBattleMap::AsyncOpen(Node* root) {
  CloudFadeUI::instance()->FadeInWithArgs({root, [root](const Value&) { DoOpen(root); }}, {});
}

void EWarBattleMap::Open(Node* root) {
  *live<EWarBattleMap> =
      QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbBattleMap.get(), root);
}

void EWarBattleMap::DoOpen(Node* root) {
  // A map that is merely hidden keeps its houses and data. Nothing is loaded for it, so the clouds
  // can go at once.
  if (*live<EWarBattleMap>) {
    (*live<EWarBattleMap>)->node().active(true);
    CloudFadeUI::instance()->FadeOut();
  } else {
    Open(root);
    EWarBattleMap& map = **live<EWarBattleMap>;
    EWarDataManager& war = *EWarDataManager::Instance();
    // The id of the own alliance comes from the war data. Without that data, or while it names no
    // opponent, the calendar is asked for before any members are.
    if (war.Data() && war.Data()->opp_union) {
      map.LoadOwnSide();
    } else {
      war.AskForCalendar({&map, &EWarBattleMap::LoadOwnSide},
                         {&map, &EWarBattleMap::StayOnOwnSide});
    }
  }
  (*live<EWarBattleMap>)->btnReturn->active(false);
  (*live<EWarBattleMap>)->btnViewOppo->active(true);
}

void EWarBattleMap::ForceClose() {
  if (*live<EWarBattleMap>) (*live<EWarBattleMap>)->node().destroy();
}

// Brings back a map that was hidden for a visit or a battle. If the war has left its ready and
// battle phases meanwhile, or the player has no guild any more, the map is closed instead. Setting
// the elapsed time to the full 300 seconds makes the next onFrame ask for news at once.
void EWarBattleMap::Reopen() {
  if (!*live<EWarBattleMap>) return;
  EWarBattleUI::Close();
  const bool runs = InPhase("ready") || InPhase("battle");
  if (!runs || !player().GuildInfo->HasGuild) return ForceClose();  // he may have been sent away
  (*live<EWarBattleMap>)->node().active(true);
  (*live<EWarBattleMap>)->ShowBlockHouseDetails(nullptr, false);  // what it tells is out of date
  (*live<EWarBattleMap>)->mElapseRefreshTime = sAutoRefreshTime;
}

// Compares with the phase's name as the calendar spells it. Without an active phase the answer is
// false for every name.
bool EWarBattleMap::InPhase(std::string_view name) {
  const auto phase = EWarDataManager::Instance()->ActiveCalendar();
  return phase && phase->state == name;
}

void EWarBattleMap::onEnable() {
  // The map is switched off and on again while it lives. The setup must run once, or the listener
  // would be added again at each return.
  if (std::exchange(mInited, true)) return;
  // The house and the card are patterns: they stay hidden, and their copies are switched on one by
  // one. The buttons and the cursor wait for a selection.
  for (const Ref<Node>& part : {Ref<Node>(&pfbHouse->node()), btnView, btnBattle, btnSendSoldier,
                                Ref<Node>(&pfbSoldierCard->node()), sprCursor}) {
    part->active(false);
  }
  // Must come before ClearSoldierCards, which hides the grid only if it is known.
  mSoldierGrid = pfbSoldierCard->node().parent()->get<Grid>();
  ClearSoldierCards();
  ShowSummary();
  AwaitNextPhase();
  const auto link = SocketMessageCenter::instance();
  // Without a connection the map still works, but hears of new troops only through its regular
  // refresh.
  if (!link || !link->GameSocket()) return;
  link->GameSocket()->AddListener(this, {this, [](ZVChat::ASocket*) { return true; }},
                                  {this, &EWarBattleMap::OnTroopNotice}, nullptr);
}

// During "ready" the next step is the battle; in any other phase it is the settlement. LoadOwnSide
// calls this again, since the calendar may not have been there when the map was enabled.
void EWarBattleMap::AwaitNextPhase() {
  mState = EWarSK::CoolDown;
  mNextState = InPhase("ready") ? "battle" : "settlement";  // which may have begun just now
}

void EWarBattleMap::onDestroy() {
  const auto link = SocketMessageCenter::instance();
  // Matches the AddListener in onEnable; the handler given there points to this map and must not
  // outlast it.
  if (link && link->GameSocket()) link->GameSocket()->removeListener(this);
}

// Empty while the war data or the own alliance is missing.
static std::string ownAlliance() {
  const auto& war = EWarDataManager::Instance()->Data();
  return war && war->my_union ? war->my_union->union_id : "";
}

void EWarBattleMap::onFrame() {
  mElapseRefreshTime += Clock::frameTime();
  const auto& war = EWarDataManager::Instance()->Data();
  // The time keeps adding up while there is no war data, so the first refresh follows as soon as
  // the data is there and 300 seconds have passed.
  if (mElapseRefreshTime >= sAutoRefreshTime && war) {
    mElapseRefreshTime = 0;
    RefreshMembers(ownAlliance());
    // The own side is refreshed even while the other one is shown, because the summary and the
    // player's own entry come from it.
    if (IsInOppoMap()) RefreshMembers(mSelUnionId);
  }
  EWarBaseState::onFrame();
}

void EWarBattleMap::LoadOwnSide() {
  AwaitNextPhase();
  // The side must be chosen before its members arrive: ShowSide compares this id to tell whose
  // houses it builds.
  mSelUnionId = ownAlliance();
  LoadMembers(mSelUnionId);
}

static std::shared_ptr<UnionGetJoinMembersEvent> membersOf(const std::string& alliance,
                                                           bool isUpdate) {
  const auto request = std::make_shared<UnionGetJoinMembersEvent>();
  request->SetUnionId(alliance, isUpdate);
  return request;
}

// Goes by the alliance that was asked about, not by the one on show, since the player may have
// switched sides before the answer came.
static bool isOwn(const UnionGetJoinMembersEvent& request) {
  return request.UnionId() == ownAlliance();
}

// Loads a whole side and shows it. A refusal is told to the player and leads back to the own side,
// so a failed look at the opponent does not leave an empty map.
void EWarBattleMap::LoadMembers(const std::string& union_id) {
  askBackendForAnyAnswer(this, membersOf(union_id, false), [this](const auto& answered) {
    if (answered->code != ServerErrorCode::OK) {
      tellRefusal(*answered);
      return StayOnOwnSide();
    }
    const bool own = isOwn(*answered);
    (own ? mPlayerData : mOppData) = answered->Data();
    if (own) ShowSummary();
    ShowSide(*answered->Data());
  });
}

// Asks for news without the clouds. A refusal is told, but the map stays as it is.
void EWarBattleMap::RefreshMembers(const std::string& union_id) {
  askInBackground(this, membersOf(union_id, true), [this](const auto& answered) {
    answered->code == ServerErrorCode::OK ? TakeNews(*answered) : tellRefusal(*answered);
  });
}

// The clouds must not stay. Without the own side there is nothing to show.
void EWarBattleMap::StayOnOwnSide() {
  if (!mPlayerData) {
    CloudFadeUI::instance()->FadeOut();
    return node().destroy();
  }
  // After a failed load of the opponent his id is still the chosen one, so the choice is put back
  // before the houses are built.
  Choose(ownAlliance());
  ShowSide(*mPlayerData);
}

void EWarBattleMap::TakeNews(UnionGetJoinMembersEvent& request) {
  const bool own = isOwn(request);
  const auto& held = own ? mPlayerData : mOppData;
  // News can overtake the first full load. There is nothing to merge it into then, and it is
  // dropped.
  if (!held) return;
  // The held object is updated instead of being replaced, so pointers to it stay good.
  held->CloneProperties(*request.Data(), own);
  const auto& fresh = request.Data()->state_data;
  // The stars and attacks of both alliances are read from the own side's state data, so the
  // opponent's answer does not touch the summary.
  if (!own || !fresh || !held->state_data) return;
  held->state_data->CloneProperties(*fresh);
  ShowSummary();
}

void EWarBattleMap::ShowSide(const EWarData::EWarBattleMember& side) {
  InitMembers(side);
  // The ground's pictures are looked up the first time a side is shown and kept for later
  // switches.
  if (mBackSprites.empty()) {
    if (const Node* const ground = node().find("dragMapPanel/bg/PfbEWarMapBg")) {
      for (Image* const part : ground->allBelow<Image>(true)) mBackSprites.push_back(part);
    }
  }
  for (const Ref<Image>& part : mBackSprites) {
    part->color = IsInOppoMap() ? enemyBgColor : Color::white();
  }
  CloudFadeUI::instance()->FadeOut();
}

void EWarBattleMap::InitMembers(const EWarData::EWarBattleMember& dt) {
  // The list is emptied before the houses are destroyed, so it holds no dying house at any moment.
  for (const auto& house : std::exchange(mUiMembers, {})) {
    if (house) house->node().destroyNow();
  }
  // Members beyond the prepared places get no house: 30 members on 25 places make 25 houses.
  const std::size_t count = std::min(dt.join_members.size(), preplacedHouses.size());
  Node* const ground = pfbHouse->node().parent();
  for (std::size_t i = 0; i < count; ++i) {
    const auto house = QuvUIUtility::CreateInstance(pfbHouse.get(), ground, preplacedHouses[i].pos);
    house->node().active(true);
    house->InitData(dt.join_members[i], IsInOppoMap());
    mUiMembers.push_back(house);
  }
  Vec3 size = bgClder->node().localScale();
  // The height runs from the collider's own position to the last house, plus the room below it.
  // With the collider at y 100 and the last house at y -2000 it is 100 + 300 + 2000 = 2400.
  // Without houses the last part is left out.
  size.y = bgClder->node().localPosition().y + MapOutY;
  if (count > 0) size.y += std::abs(preplacedHouses[count - 1].pos.y);
  bgClder->node().localScale(size);
  dragMapPanel->ResetPosition();
  FocusFirstHouse();
}

void EWarBattleMap::FocusFirstHouse() {
  if (mUiMembers.empty()) return;
  const auto me = MyEWarData();
  // The player takes no part, or his rank lies beyond the last house built. The map then scrolls
  // to the last house without selecting it or showing the cursor.
  if (!me || me->index > std::ssize(mUiMembers)) {
    return MoveToBlockHouse(mUiMembers.back().get(), true, false);
  }
  // Ranks count from 1, so rank 3 is the house at position 2; a rank of 0 is raised to the first
  // house. The rank comes from the own side even on the opponent's map, which therefore opens at
  // the house level with the player.
  ShowBlockHouseDetails(mUiMembers[std::size_t(std::max(me->index - 1, 0))].get(), true);
}

void EWarBattleMap::OnViewOpponetMap() {
  const auto& war = EWarDataManager::Instance()->Data();
  if (!war || !war->opp_union) return;
  // The opponent's members are loaded at the first visit. Later visits show what is held, which
  // onFrame refreshes while that side is on show.
  SwitchSide(war->opp_union->union_id,
             [this] { mOppData ? ShowSide(*mOppData) : LoadMembers(mSelUnionId); });
}

void EWarBattleMap::OnReturnMap() {
  if (mPlayerData) SwitchSide(ownAlliance(), [this] { ShowSide(*mPlayerData); });
}

void EWarBattleMap::Choose(const std::string& alliance) {
  // Set first, because both buttons below depend on it through IsInOppoMap.
  mSelUnionId = alliance;
  btnReturn->active(IsInOppoMap());
  btnViewOppo->active(!IsInOppoMap());
}

void EWarBattleMap::SwitchSide(const std::string& alliance, const std::function<void()>& show) {
  // The selection ends while the old houses still stand, as they are destroyed when the new side
  // is built.
  ShowBlockHouseDetails(nullptr, false);
  Choose(alliance);
  // The houses change behind the clouds. The callback runs later and so keeps its own copy of
  // show.
  CloudFadeUI::instance()->FadeInWithArgs({this, [show](const Value&) { show(); }}, {});
}

void EWarBattleMap::OnShowStatistics() {
  constexpr float inFront = -50;
  EWarStatistics::Open(node().parent(), -1, inFront);
}

void EWarBattleMap::OnInfoClick() {
  constexpr float inFront = -50;
  EWarIntro::Open(node().parent(), inFront);
}

void EWarBattleMap::OnClosedClick() { node().destroy(); }

bool EWarBattleMap::IsInOppoMap() const {
  // While no side has been chosen the id is empty, and the map counts as the own one.
  return !mSelUnionId.empty() && mSelUnionId != ownAlliance();
}

bool EWarBattleMap::IsPlayer(const EWarData::EWarMemberData& member) {
  // The two ids may differ in upper and lower case.
  return text::lower(member.uid) == text::lower(player().GUID);
}

// None until the own side has loaded, and none if the player is not among its members.
std::shared_ptr<EWarData::EWarMemberData> EWarBattleMap::MyEWarData() const {
  if (!mPlayerData) return nullptr;
  for (const auto& member : mPlayerData->join_members) {
    if (IsPlayer(*member)) return member;
  }
  return nullptr;
}

Ref<EWarBlockHouse> EWarBattleMap::MyBlockHouse() const {
  const auto me = MyEWarData();
  for (const auto& house : mUiMembers) {
    // Compares the objects, not the ids, so there is no match while the opponent's houses are on
    // the map.
    if (me && house && house->Data() == me) return house;
  }
  return nullptr;
}

std::shared_ptr<EWarData::EWarMemberData> EWarBattleMap::GetMemberDataByUid(
    const std::string& uid) const {
  // Searches both sides, whichever is shown, and passes over one that has not been loaded.
  for (const auto& side : {mPlayerData, mOppData}) {
    if (!side) continue;
    const auto found = std::ranges::find(side->join_members, uid, &EWarData::EWarMemberData::uid);
    if (found != side->join_members.end()) return *found;
  }
  return nullptr;
}

// Somebody has sent troops to a member.
bool EWarBattleMap::OnTroopNotice(const std::shared_ptr<ZVMessage>& command, ZVChat::ASocket*) {
  using protocol::s2c::Scmd30010;
  const auto chat = std::dynamic_pointer_cast<Scmd30010>(command);
  // Both the command and the message inside it must be of the right kind; anything else is left
  // alone.
  const auto notice = std::dynamic_pointer_cast<Scmd30010::NewEWarSendArmyMessage>(
      chat ? chat->GetMessageData() : nullptr);
  if (!notice) return true;
  if (const auto member = GetMemberDataByUid(notice->message_body.uid)) {
    member->CopyCastleSoldiers(notice->message_body.castle_soldiers);
    // If this member is selected, OnDataChanged draws his troop cards anew.
    member->NotifyChanged();
  }
  return true;
}

void EWarBattleMap::OnEnterNextState() {
  // The battle is fought on the same map, so only the selection and the summary change. After it
  // the settlement takes the map's place, opened under the parent while this node still exists to
  // name it.
  if (mNextState == "battle") {
    mNextState = "settlement";
    mState = EWarSK::CoolDown;
    EndPreparations();
    return ShowSummary();
  }
  EWarSettlement::Open(node().parent());
  node().destroy();
}

void EWarBattleMap::OnCalendarDataChanged() { ShowSummary(); }

void EWarBattleMap::ShowSummary() {
  // Also called before the own side has loaded, when there is nothing to show yet.
  if (!mPlayerData || !mPlayerData->state_data) return;
  title.RefreshUI(*mPlayerData->state_data);
  const EWarData::EWarReward& won = mPlayerData->state_data->my_reward;
  EWarTexts::ShowResources(myMaxRes, won.gold, won.oil, won.iron);
}

DESCRIBE(EWarBattleMap::TeamRef) { FIELDS(txtName, sprFlag, txtStar, sliderBar, txtAtk); }

void EWarBattleMap::TeamRef::RefreshUI(const EWarData::UnionData* team, int stars, int allStars,
                                       int used, int all) {
  // Without an opponent there is no team, and the name and flag stay as they are.
  if (team) EWarTexts::ShowTeam(*txtName, *sprFlag, *team);
  txtStar->text(std::to_string(stars));
  txtAtk->text(fmt::format("{}/{}", used, all));
  // 12 of 30 stars fill the bar to 0.4. The conversion avoids a whole-number division, which would
  // give 0, and a total of 0 leaves the bar empty.
  sliderBar->value(allStars > 0 ? static_cast<float>(stars) / static_cast<float>(allStars) : 0);
}

DESCRIBE(EWarBattleMap::SummaryRef) {
  FIELDS(myTeam, oppoTeam, txtCurState, txtLeftTime, lblBattleNumName, txtLeftAtkNum);
}

void EWarBattleMap::SummaryRef::RefreshUI(const EWarData::EWarStateData& dt) {
  const EWarDataManager& manager = *EWarDataManager::Instance();
  const auto& war = manager.Data();
  if (!war) return;
  myTeam.RefreshUI(war->my_union.get(), dt.all_win_star, dt.all_total_star, dt.all_use_attacks,
                   dt.all_total_attacks);
  oppoTeam.RefreshUI(war->opp_union.get(), dt.opp_win_star, dt.opp_total_star, dt.opp_use_attacks,
                     dt.opp_total_attacks);
  const auto phase = manager.ActiveCalendar();
  // The phase's name is the end of the text key, so "battle" asks for EWar_State_battle.
  txtCurState->text(phase ? LangMappingKeys::GetString("EWar_State_" + phase->state) : "");
  EWarTexts::CountDown(*txtLeftTime, "EWAR_REMAIN_TIME", manager.NextCalendar());
  // No attacks can be made during "ready", so their count and its caption are hidden.
  const bool fighting = !InPhase("ready");
  lblBattleNumName->node().active(fighting);
  txtLeftAtkNum->text(fighting ? std::to_string(dt.my_left_attacks) : "");
}

DESCRIBE(EWarBattleMap::BlockHouseRef) { FIELDS(trans, pos); }

}  // namespace EWar
