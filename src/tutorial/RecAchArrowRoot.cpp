/*
 * Runs guides step by step and keeps the arrow on the widget that the present step wants. Start
 * makes a guide current and queues its first step; ApplyOnCollider hands a target to PointAt,
 * which attaches a sender there, and the tap it reports hides the arrow and queues the next step.
 * onFrame notes presses and follows the target, then onLateFrame decides whether the guide goes
 * on, ends or tries a vanished target again. Routines that wait compare mRun, so a Reset makes
 * them void.
 */
#include "tutorial/RecAchArrowRoot.h"

#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "config/modes/NewTutorialsTemplateConf.h"
#include "engine/camera/Camera.h"
#include "engine/camera/Collider.h"
#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/store/Resources.h"
#include "engine/time/Routine.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiRoot.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/IGuildStep.h"
#include "tutorial/QelTutorialConfManager.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/TutMask.h"
#include "tutorial/TutRoot.h"

// The pointer rests at -1, one before the first step, because DoExecute advances before it
// executes.
void RecAchArrowRoot_GuildCollection::Reset() {
  ++mRun;
  mCurrentStepPointer = -1;
  for (const auto& step : mGuildSteps) step->Reset();
}

void RecAchArrowRoot_GuildCollection::GoToNext() {
  SnsGlobal::instance()->run(ExecuteGuild(shared_from_this()));
}

// Stepping back makes the advance in DoExecute land on the same step: 2 becomes 1 here and 2 again
// there.
Routine RecAchArrowRoot_GuildCollection::ExecuteGuildOnNextFrame() {
  --mCurrentStepPointer;
  return Again(shared_from_this(), false);
}

Routine RecAchArrowRoot_GuildCollection::RestartGuildOnNextFrame() {
  --mCurrentStepPointer;
  return Again(shared_from_this(), true);
}

Routine RecAchArrowRoot_GuildCollection::ExecuteGuild(
    std::shared_ptr<RecAchArrowRoot_GuildCollection> guide) {
  // The run is remembered before the wait. A Reset in between changes the number and this step is
  // dropped, even when the same guide has been started anew.
  const int started = guide->mRun;
  co_await endOfFrame();
  if (started == guide->mRun) guide->DoExecute(false);
}

Routine RecAchArrowRoot_GuildCollection::Again(
    std::shared_ptr<RecAchArrowRoot_GuildCollection> guide, bool failed) {
  const int started = guide->mRun;
  co_await nextFrame();
  co_await endOfFrame();
  // End leaves mRun as it is, so the check of IsGuilding is what stops a guide that ended during
  // the wait.
  if (started == guide->mRun && RecAchArrowRoot::IsGuilding()) guide->DoExecute(failed);
}

// Returns early while the guide goes on. Running past the last step or using up the retries ends
// it; a guide without steps ends at once, since 0 is not below 0.
void RecAchArrowRoot_GuildCollection::DoExecute(bool bRestart) {
  if (++mCurrentStepPointer < std::ssize(mGuildSteps)) {
    IGuildStep& step = *mGuildSteps[static_cast<std::size_t>(mCurrentStepPointer)];
    step.Execute();
    // The step has already run when its failure is counted. The failure that lifts the count from
    // 29 to 30 therefore still executes it, then falls through to End.
    if (bRestart) step.Retry(step.Retry() + 1);
    if (step.Retry() < cMaxRetry) return;
  }
  if (RecAchArrowRoot* const root = RecAchArrowRoot::sInstance()) root->End();
  Reset();
}

DESCRIBE(RecAchArrowRoot, Component, IRecAchMessageHandler) {
  PARTS(m_VisibleArrow);
  HANDLERS(OnClick);
}

RecAchArrowRoot* RecAchArrowRoot::sInstance() { return *live<RecAchArrowRoot>; }

// Throws on an unknown name; GenerateTutorials catches that and gives up the whole guide.
static QELObjectID kindOf(const std::string& name) {
  int kind = 0;
  if (!enumOf<QELObjectID>().parse(name, kind)) throw std::invalid_argument("no object: " + name);
  return static_cast<QELObjectID>(kind);
}

// A building is to be raised to that level: one below it is wanted.
static int highest(const std::string& level) {
  // "3" gives 2, the same limit that the built-in guide 11 uses for its gold mine. Empty text
  // means no limit, and text that is no number throws.
  int wanted = 0;
  if (level.empty()) return GuildStepSelectBuilding::AnyLevel;
  if (!text::parse(level, wanted)) throw std::invalid_argument("no level: " + level);
  return wanted - 1;
}

// An unknown action gives null and only its row is skipped, whereas a bad object or level throws
// and costs the whole guide.
static std::shared_ptr<IGuildStep> stepOf(const std::string& action, const std::string& first,
                                          const std::string& second) {
  if (action == "ClickButton") return std::make_shared<GuildStepClickButton>(first);
  if (action == "ShowAvatar") return std::make_shared<GuildStepShowAvatar>(first);
  if (action == "SelectBuilding") {
    return std::make_shared<GuildStepSelectBuilding>(kindOf(first), highest(second));
  }
  if (action == "SelectResearchCard") {
    return std::make_shared<GuildStepSelectResearchCard>(first, kindOf(second));
  }
  return nullptr;
}

void RecAchArrowRoot::Start(const Guild& guild, const std::shared_ptr<Conf::ATutConf>& row) {
  RecAchArrowRoot* const root = sInstance();
  if (!root || !guild) return;
  // Lets go of the former target, its list and the mask while they are still known, before the new
  // guide takes over.
  root->HideSelf();
  root->mCurTutorial = row;
  root->mGuilding = true;
  // Resetting the former guide voids the steps it has queued. Both resets must come before
  // GoToNext, whose routine remembers the run number. A guide that replaces itself is reset twice,
  // which does no harm, as runs are compared only for equality.
  if (const Guild former = std::exchange(root->sCurrentGuildCollection, guild)) former->Reset();
  guild->Reset();
  guild->GoToNext();
}

void RecAchArrowRoot::StartRow(const std::string& id,
                               const std::shared_ptr<Conf::RecAchievementConf>& row) {
  if (!sInstance() || !row) return;
  auto& known = sInstance()->sTutorialsDict;
  // A guide is built at the first request for its id and then reused. A failed build is not
  // stored, so the next request tries again.
  if (!known.find(id)) {
    const Guild guild = GenerateTutorials(row->category, row);
    if (!guild) return;
    known[id] = guild;
  }
  Start(known[id], row);
}

// Only clears the state and sends away a speaker that is not teaching. The arrow stays until
// onLateFrame sees that no guide is running.
void RecAchArrowRoot::End() {
  mGuilding = false;
  TutRoot* const speaker = TutRoot::sInstance();
  if (speaker && !speaker->IsTeaching()) speaker->node().active(false);
}

void RecAchArrowRoot::PointAt(BoxCollider& target) {
  // Must come first: it removes the sender from the former target and releases the former list
  // before the members are overwritten.
  DestroyMessageSender();
  mTargetHeld = false;
  sMessagerSender = target.node().add<RecAchMessagerSender>();
  sMessagerSender->mMessageReceiver = this;
  sMessagerSenderGameObject = &target.node();
  sMessagerSenderBoxCollider = &target;
  mList = target.node().nearestAbove<ScrollPanel>();
  if (mList) mList->hold(&target.node());
  AddGlobalBox(sMessagerSender.get());
  // Placed before it is switched on, so that the arrow does not show up at the former target.
  ResetArrowPosition();
  node().active(true);
}

void RecAchArrowRoot::StartTutorialsV2(const std::string& id) {
  StartRow(id, Conf::AchievementConfManager::Instance()->GetTutorial(id));
}

void RecAchArrowRoot::StartGuide(const std::string& id) {
  StartRow(id, Conf::AchievementConfManager::Instance()->GetGuideConf(id));
}

void RecAchArrowRoot::StartIntros(const std::string& tut_id) {
  const auto mission = QelTut::QelTutorialConfManager::Instance()->GetConf(tut_id);
  if (!mission) return;
  // Built anew at each start rather than kept by id, because the category of a mission with
  // several is asked for at that moment.
  const Guild guild = GenerateIntros(tut_id, mission->intro_id);
  if (guild)
    Start(guild, QelTut::QelTutorialConfManager::Instance()->GetIntroConf(mission->intro_id));
}

// A built-in guide has no row of its own. It passes on the row of the last guide from a table,
// which also decides about the global box. An unknown index starts nothing.
void RecAchArrowRoot::StartGuild(int index) {
  const Guild* const guild = sInstance() ? sInstance()->sGuildCollections.find(index) : nullptr;
  if (guild) Start(*guild, sInstance()->mCurTutorial);
}

bool RecAchArrowRoot::CheckGuild(int index) {
  const auto& rows = Conf::AchievementConfManager::Instance()->cnf_recachievement_cnfs;
  const auto row = std::ranges::find(rows, index, [](const auto& one) { return one->id; });
  return row != rows.end() && !(*row)->category.empty();
}

bool RecAchArrowRoot::IsGuilding() { return sInstance() && sInstance()->mGuilding; }

// Needs a living root, unlike IsGuilding, which may be asked at any time.
const RecAchArrowRoot::Guild& RecAchArrowRoot::CurrentGuild() {
  return sInstance()->sCurrentGuildCollection;
}

// A path without a node or without a box collider changes nothing; the arrow stays as it was.
void RecAchArrowRoot::ApplyOnCollider(const std::string& bcPath) {
  const Node* const target = Scene::find(bcPath);
  if (auto* const touch = target ? target->get<BoxCollider>() : nullptr) ApplyOnCollider(touch);
}

// The collider must not be null, since it is dereferenced here.
void RecAchArrowRoot::ApplyOnCollider(BoxCollider* bc) {
  RecAchArrowRoot* const root = sInstance();
  if (root) root->PointAt(*bc);
}

RecAchArrowRoot::Guild RecAchArrowRoot::GenerateTutorials(
    const std::string& category, const std::shared_ptr<Conf::ATutConf>& tutCfg) {
  if (!tutCfg) return nullptr;
  auto* const intro = dynamic_cast<QelTut::QelTutIntroConf*>(tutCfg.get());
  // An introduction has arguments for each category, other rows have a single set.
  const Dictionary<std::string, std::string> arguments =
      intro ? intro->CategoryArgs(category) : tutCfg->Args();
  GuildCollection::Steps steps;
  try {
    for (const auto& row : Conf::AchievementConfManager::Instance()->GetTemplate(category)) {
      const std::string first = ParseArg(row->args_1, arguments);
      if (auto step = stepOf(row->action, first, ParseArg(row->args_2, arguments))) {
        steps.push_back(std::move(step));
      }
    }
  } catch (const std::invalid_argument& fault) {
    Log::warning("The guide for {} has a faulty step and is left out: {}", category, fault.what());
    return nullptr;
  }
  return steps.empty() ? nullptr : std::make_shared<GuildCollection>(std::move(steps));
}

RecAchArrowRoot::Guild RecAchArrowRoot::GenerateTutorials(const std::string& tut_id) {
  const auto row = Conf::AchievementConfManager::Instance()->GetTutorial(tut_id);
  return row ? GenerateTutorials(row->category, row) : nullptr;
}

RecAchArrowRoot::Guild RecAchArrowRoot::GenerateGuides(const std::string& id) {
  const auto row = Conf::AchievementConfManager::Instance()->GetGuideConf(id);
  return row ? GenerateTutorials(row->category, row) : nullptr;
}

RecAchArrowRoot::Guild RecAchArrowRoot::GenerateIntros(const std::string& tut_id,
                                                       const std::string& intro_id) {
  auto& table = *QelTut::QelTutorialConfManager::Instance();
  const auto mission = table.GetConf(tut_id);
  const auto intro = table.GetIntroConf(intro_id);
  if (!mission || !intro) return nullptr;
  // Of several categories the one counts that the mission is at.
  const bool mixed = mission->Categorys().size() > 1;
  if (mixed) intro->Mixed(true);
  return GenerateTutorials(mixed
                               ? QelTut::QelTutorialManager::Instance()->GetTutorialCategory(tut_id)
                               : mission->category,
                           intro);
}

// With an argument x = BID_Farm, the cell "x" becomes "BID_Farm", while a cell "BID_Barn" that
// names no argument stays as it is. Templates can thus mix placeholders and fixed values.
std::string RecAchArrowRoot::ParseArg(const std::string& key,
                                      const Dictionary<std::string, std::string>& hs) {
  const std::string* const value = hs.find(key);
  return value ? *value : key;
}

// Switching the node off may already clean up through onDisable. The second DestroyMessageSender
// then finds empty references and does nothing more.
void RecAchArrowRoot::HideSelf() {
  node().active(false);
  DestroyMessageSender();
  if (mMask) mMask->HideMask();
}

void RecAchArrowRoot::OnTargetTapped() {
  // Marks the press of this frame as one on the target, or onLateFrame could take it for a press
  // elsewhere and end the guide.
  sHasClickTarget = true;
  HideSelf();
  if (sCurrentGuildCollection) sCurrentGuildCollection->GoToNext();
}

// A release changes neither flag, so mTargetHeld outlasts the press until PointAt clears it.
void RecAchArrowRoot::OnTargetPressed(bool press) {
  if (press) sHasClickTarget = mTargetHeld = true;
}

void RecAchArrowRoot::OnClick() { Log::error("NewTutorialRoot Click!"); }

void RecAchArrowRoot::onWake() {
  *live<RecAchArrowRoot> = this;
  InitGuildCollections();
  HideSelf();
}

// Flags left from before the arrow appeared must not count against the new target.
void RecAchArrowRoot::onEnable() { sHasOperation = sHasClickTarget = false; }

void RecAchArrowRoot::onDisable() { DestroyMessageSender(); }

void RecAchArrowRoot::onFrame() {
  sHasOperation = Input::pressed() || std::ranges::any_of(Input::touches(), [](const Touch& touch) {
                    return touch.phase == TouchPhase::Began;
                  });
  ResetArrowPosition();
}

// Relies on the press handlers and onFrame having set the flags of this frame. A press elsewhere
// ends the guide; otherwise a target that is gone or inactive counts as tapped if it was pressed,
// and as a failed try if not.
void RecAchArrowRoot::onLateFrame() {
  if (sHasOperation && !sHasClickTarget) {  // pressed elsewhere
    End();
  } else if (!sMessagerSenderGameObject || !sMessagerSenderGameObject->activeInScene()) {
    if (mTargetHeld) return OnTargetTapped();  // it has closed its window before it could tell
    HideSelf();
    if (sCurrentGuildCollection) {
      SnsGlobal::instance()->run(sCurrentGuildCollection->RestartGuildOnNextFrame());
    }
  }
  sHasClickTarget = false;
  // Takes down the arrow of a guide that has ended, whether through a press elsewhere, its last
  // step or too many failures.
  if (node().active() && !mGuilding) HideSelf();
}

// Fills the guides by number. Step objects such as build and confirm are shared between guides, so
// they carry their state from one to another unless Reset runs first, as Start makes sure. The
// paths must match the names in the scene.
void RecAchArrowRoot::InitGuildCollections() {
  const auto click = [](const char* path) { return std::make_shared<GuildStepClickButton>(path); };
  const auto select = [](QELObjectID kind, int most = GuildStepSelectBuilding::AnyLevel) {
    return std::make_shared<GuildStepSelectBuilding>(kind, most);
  };
  const auto add = [this](int key, GuildCollection::Steps steps) {
    sGuildCollections[key] = std::make_shared<GuildCollection>(std::move(steps));
  };
  const auto build = click("BuildUI/PanelAdv/AnchorButtomRight/Build");
  const auto confirm = click("ObjectUI/BuildOrNot(Clone)/Confirm");
  const auto upgrade = click("CommonUI/AnchorButtom/BuildingOperate/03-Upgrade");
  const auto fight = click("BuildUI/PanelAdv/AnchorButtomRight/Mode");
  const auto tab = [&](const char* name) {
    return std::make_shared<GuildStepClickButton>(
        std::string("ShopUIRoot/PanelAdv/6-GO-1ndMenu/6-Grid-Grid/") + name);
  };
  // The name of the card in the shop's grid has to equal the text of the enum value.
  const auto card = [](QELObjectID kind) {
    return std::make_shared<GuildStepClickButton>("ShopUIRoot/PanelClip/MenuIems/Grid/" +
                                                  enumText(kind));
  };
  const auto army = tab("6B-Btn-Army"), resources = tab("6C-Btn-Resources"),
             defenses = tab("6D-Btn-Defenses");
  const QELObjectID economy[] = {BID_GoldMine, BID_GoldStorage, BID_Farm, BID_Barn};
  // Each building gets two numbers with the same steps: for the farm, i is 2, which gives guides 3
  // and 8.
  for (int i = 0; i < 4; ++i) {
    add(i + 1, {build, resources, card(economy[i]), confirm});
    add(i + 6, {build, resources, card(economy[i]), confirm});
  }
  add(5, {select(BID_TownCenter), upgrade});
  add(10, {build, defenses, card(BID_BallistaTower), confirm});
  add(11, {select(BID_GoldMine, 2), upgrade});
  add(12, {select(BID_GoldStorage, 1), upgrade});
  add(13, {select(BID_Farm, 2), upgrade});
  add(14, {select(BID_Barn, 1), upgrade});
  add(15, {select(BID_TownCenter), upgrade});
  add(16, {select(BID_Barn, 3), upgrade});
  add(17, {select(BID_Barracks, 2), upgrade});
  add(18, {build, army, card(BID_MilitaryCamp), confirm});
  add(19, {build, army, card(BID_Shrine), confirm});
  add(20, {fight, click("BattleChooseUI/PanelChoiceMode/3-Singleplayer"),
           click("BattleChooseUI/PanelSingleMap/Map/StageRoot/Stage1"),
           click("BattleChooseUI/ClipPanelChallenges/Grid/SinglePlayChallengeCard(Clone)")});
  add(21, {select(BID_EmpireCastle), upgrade});
  add(22, {fight, click("BattleChooseUI/PanelChoiceMode/1-Multiplayer")});
  add(cRecAchHut, {build, resources, card(BID_Hut)});
}

// The box is made once, beside the arrow and on its layer, and is then only aimed at each new
// sender.
void RecAchArrowRoot::AddGlobalBox(RecAchMessagerSender* msg) {
  if (!mGlobalGo) {
    mGlobalGo = Node::create("GlobalClick", node().parent());
    mGlobalGo->setLayer(node().layer);
    mGlobalGo->add<BoxCollider>()->size = {4096, 4096, 0};
    mGlobalMsg = mGlobalGo->add<RecAchGlobalSender>();
    mGlobalMsg->mMessageReceiver = this;
  }
  mGlobalMsg->tgtGo = msg;
  if (mCurTutorial) AddGlobalMask();
  // With force above 0 the box catches presses anywhere and passes them to the target, so
  // onLateFrame sees none elsewhere and the guide cannot be left that way.
  mGlobalGo->active(mCurTutorial && mCurTutorial->force > 0);
}

void RecAchArrowRoot::AddGlobalMask() {
  if (mMask) return;
  const Ref<Node> original = Resources::load<Node>("TutGlobalMask");
  if (!original) return;
  Node* const dark = Node::instantiate(original, node().parent());
  dark->localPosition({0, 0, 5});
  dark->localScale(Vec3::one());
  mMask = dark->firstBelow<TutMask>(true);
  if (mMask) mMask->HideMask();
}

// The collider reference is kept, so whoever uses it must check sMessagerSender too, as
// ResetArrowPosition does. Switching the global box off keeps it from catching taps when there is
// no target.
void RecAchArrowRoot::DestroyMessageSender() {
  if (sMessagerSender) sMessagerSender->destroy();
  sMessagerSender = nullptr;
  sMessagerSenderGameObject = nullptr;
  if (mList) std::exchange(mList, nullptr)->hold(nullptr);
  if (mGlobalGo) mGlobalGo->active(false);
}

// Called each frame as well, so the arrow follows a target that moves or scrolls. Without a camera
// for either layer it stays where it is.
void RecAchArrowRoot::ResetArrowPosition() {
  if (!sMessagerSender || !sMessagerSenderBoxCollider) return;
  const BoxCollider& target = *sMessagerSenderBoxCollider;
  const Camera* const from = Camera::drawing(target.node().layer);
  const Camera* const to = Camera::drawing(node().layer);
  if (!from || !to) return;
  // Gives the middle of the upper (1) or lower (-1) edge of the target in the coordinates of the
  // arrow's parent. The way leads over the screen because the two layers may be drawn by different
  // cameras.
  const auto edge = [&](float side) {
    const Vec3 point = target.center + Vec3{0, side * target.size.y / 2, 0};
    const Vec3 place = to->toWorld(from->toScreen(target.node().toWorld(point)));
    return node().parent() ? node().parent()->toLocal(place) : place;
  };
  constexpr float arrowHeight = 86;  // at the end of its swing
  const Ref<UiRoot> screen = node().nearestAbove<UiRoot>();
  // Heights count from the middle of the screen. On one 640 high, an upper edge at 250 gives 336,
  // more than 320, so the arrow goes below and is turned round; at 200 it gives 286 and stays
  // above.
  const bool fromBelow = screen && edge(1).y + arrowHeight > screen->size().y / 2;
  const Vec3 beside = edge(fromBelow ? -1 : 1);
  node().localPosition({beside.x, beside.y, -100});
  node().localAngles({0, 0, fromBelow ? 180.0f : 0.0f});
  if (mMask) mMask->ApplyOperateMask(sMessagerSenderBoxCollider.get());
}
