// Guides the player through a few real screens with an arrow: open the shop, choose a tab, choose a
// card, confirm. A guide is a list of steps; a tap on the target leads to the next one, a press
// anywhere else ends the guide, unless its table says that the player must follow it.
//
// Guides are built into the program, or made from the templates of a table for an achievement, for
// a guide or for the introduction of a mission.
#pragma once

#include "engine/object/Component.h"
#include "tutorial/RecAchMessagerSender.h"

class BoxCollider;
class IGuildStep;
class ScrollPanel;
class TutMask;
namespace Conf {
struct ATutConf;
struct RecAchievementConf;
}  // namespace Conf

class RecAchArrowRoot_GuildCollection
    : public std::enable_shared_from_this<RecAchArrowRoot_GuildCollection> {
 public:
  using Steps = std::vector<std::shared_ptr<IGuildStep>>;

  explicit RecAchArrowRoot_GuildCollection(Steps steps = {}) : mGuildSteps(std::move(steps)) {}
  virtual ~RecAchArrowRoot_GuildCollection() = default;

  void Reset();
  void GoToNext();  // at the end of this frame
  // The present step once more, a frame later. The second one counts as a failure.
  Routine ExecuteGuildOnNextFrame();
  Routine RestartGuildOnNextFrame();

 private:
  static constexpr int cMaxRetry = 30;

  // They keep the guide, because another one may take its place while they wait.
  static Routine ExecuteGuild(std::shared_ptr<RecAchArrowRoot_GuildCollection> guide);
  static Routine Again(std::shared_ptr<RecAchArrowRoot_GuildCollection> guide, bool failed);
  void DoExecute(bool bRestart);

  Steps mGuildSteps;
  int mCurrentStepPointer = -1;
  int mRun = 0;  // what waits from a former one does nothing
};

class RecAchArrowRoot : public Component, public IRecAchMessageHandler {
 public:
  using GuildCollection = RecAchArrowRoot_GuildCollection;
  using Guild = std::shared_ptr<GuildCollection>;

  static constexpr int cRecAchHut = 128;  // the built-in guide to a builder's hut

  Ref<Node> m_VisibleArrow;

  static RecAchArrowRoot* sInstance();

  // They start a guide, which takes the place of the running one; without rows nothing starts.
  static void StartTutorialsV2(const std::string& id);  // of a recommended achievement
  static void StartGuide(const std::string& id);        // of a guide row
  static void StartIntros(const std::string& tut_id);   // of a mission
  static void StartGuild(int index);                    // a built-in one
  static bool CheckGuild(int index);  // whether that recommended achievement has one
  static bool IsGuilding();

  // For the steps.
  static const Guild& CurrentGuild();
  static void ApplyOnCollider(const std::string& bcPath);
  static void ApplyOnCollider(BoxCollider* bc);

  // Made from the templates of a category and the arguments in a row; none when there is nothing.
  static Guild GenerateTutorials(const std::string& category,
                                 const std::shared_ptr<Conf::ATutConf>& tutCfg);
  static Guild GenerateTutorials(const std::string& tut_id);
  static Guild GenerateGuides(const std::string& id);
  static Guild GenerateIntros(const std::string& tut_id, const std::string& intro_id);
  // The argument of that name, or the text itself.
  static std::string ParseArg(const std::string& key,
                              const Dictionary<std::string, std::string>& hs);

  void HideSelf();
  void End();  // of the guide
  void OnTargetTapped() override;
  void OnTargetPressed(bool press) override;
  void OnClick();

  void onWake() override;
  void onEnable() override;
  void onDisable() override;
  void onFrame() override;
  void onLateFrame() override;

 private:
  static void Start(const Guild& guild, const std::shared_ptr<Conf::ATutConf>& row);
  static void StartRow(const std::string& id, const std::shared_ptr<Conf::RecAchievementConf>& row);
  void PointAt(BoxCollider& target);
  void InitGuildCollections();
  void AddGlobalBox(RecAchMessagerSender* msg);
  void AddGlobalMask();
  void DestroyMessageSender();
  void ResetArrowPosition();

  Ref<Node> mGlobalGo;  // the box over the whole screen, with its sender
  Ref<RecAchGlobalSender> mGlobalMsg;
  Ref<TutMask> mMask;
  std::shared_ptr<Conf::ATutConf> mCurTutorial;  // none before the first guide from a table
  bool mGuilding = false;
  bool mTargetHeld = false;  // the last press was on the target

  Ref<RecAchMessagerSender> sMessagerSender;  // on the present target
  Ref<Node> sMessagerSenderGameObject;
  Ref<BoxCollider> sMessagerSenderBoxCollider;
  Ref<ScrollPanel> mList;                               // the target stands in it, and in sight
  bool sHasOperation = false, sHasClickTarget = false;  // in this frame: a press, one on the target
  Guild sCurrentGuildCollection;
  Dictionary<int, Guild> sGuildCollections;
  Dictionary<std::string, Guild> sTutorialsDict;
  DESCRIBED(RecAchArrowRoot)
};
