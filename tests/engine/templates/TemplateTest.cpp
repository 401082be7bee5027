#include "engine/camera/Collider.h"
#include "engine/camera/Layers.h"
#include "engine/input/Input.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Driver.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/templates/Screens.h"

using namespace screens;

class Templates : public testing::Test {
 protected:
  void SetUp() override {
    const std::string captions = *Files::read("assets/captions.json");
    Files::application(Files::data() + "/assets");
    write("captions.json", captions);
    root = Node::create("UI");
    root->add<UiRoot>();
    Node* const eye = Node::create("Camera", root);
    eye->localPosition({0, 0, -320});
    eye->add<Camera>();
    eye->add<UiCamera>();
  }
  static void write(const std::string& name, std::string_view text) {
    ASSERT_TRUE(Files::write(Files::application() + "/" + name, text));
  }
  template <class T>
  T* open(const std::string& name) {
    T* const made = Node::instantiate(Resources::load<T>(name), root);
    FrameLoop::frame(0.1);
    return made;
  }
  Node* root = nullptr;
};

TEST_F(Templates, ListedNamesAreDerivedAndWork) {
  write("derived.json",
        R"({ "Notice": "screens.Notice", "Panels/Hero": "HeroPanel", "Lost": "NoClass" })");
  EXPECT_EQ(Resources::load<Node>("Shop"), nullptr);

  const Ref<Notice> notice = open<Notice>("Notice");
  Node* const popUps = Node::create("PopUI", root);
  popUps->layer = Layers::Pop;
  ASSERT_TRUE(notice && notice->txtMessage);
  Driver::click("Confirm");
  Driver::click("btnClose");
  EXPECT_EQ(notice->heard, "btnConfirm close ");
  // A screen is seen by the camera of the place where it opens.
  notice->node().parent(popUps);
  EXPECT_EQ(notice->txtMessage->node().layer, Layers::Pop);
  notice->node().destroyNow();

  const Ref<HeroPanel> hero = open<HeroPanel>("Panels/Hero");
  ASSERT_TRUE(hero);
  // Code finds these by path.
  EXPECT_EQ(hero->btnUpgrade, hero->node().find("Panel/btnUpgrade"));
  EXPECT_EQ(hero->lblUpgrade, hero->node().find<Label>("Panel/btnUpgrade/lblName"));
  EXPECT_EQ(hero->grpShown, hero->node().find("Panel"));
  EXPECT_EQ(hero->txtStars.size(), 3u);
  EXPECT_TRUE(hero->sldExperience && hero->ckAuto && hero->inputName && hero->sprPortrait);
  hero->lblUpgrade->text("Train");
  Driver::click("Train");
  EXPECT_EQ(hero->clicks, 1);

  // The card stands ready and hidden; its copies know their screen.
  ASSERT_TRUE(hero->pfbSkill);
  EXPECT_FALSE(hero->pfbSkill->node().active());
  auto* const card = Node::instantiate(hero->pfbSkill.get(), &hero->gdSkills->node());
  card->txtName->text("Fireball");
  card->node().active(true);
  hero->gdSkills->layout();
  Driver::click("Fireball");
  EXPECT_EQ(hero->clicks, 2);
}

TEST_F(Templates, LongScreensScroll) {
  write("derived.json", R"({ "Everything": "Everything" })");
  const Ref<Everything> screen = open<Everything>("Everything");
  ASSERT_TRUE(screen);
  EXPECT_FALSE(Driver::sees("Accept"));
  const Vec2 middle = Input::screenSize() / 2;
  Driver::drag(middle, middle + Vec2(0, 250));
  Driver::wait(1);
  Driver::click("Accept");
  EXPECT_TRUE(screen->ckAccept->checked());
}

TEST_F(Templates, PartsOfOneClassMayLookTheSameEverywhere) {
  write("derived.json", R"({ "Shop": "Shop" })");
  write("templates/parts/Tab.json", R"({
    "is": ["Tab", "BoxCollider"], "size": [130, 40],
    "mark": { "picture": "Kit/Button", "size": [130, 40] },
    "Caption": { "text": "", "size": 16 }
  })");
  const Ref<Shop> shop = open<Shop>("Shop");
  ASSERT_TRUE(shop);
  ASSERT_EQ(shop->ckTabs.size(), 3u);
  EXPECT_EQ(shop->ckTabs[1]->node().find<Label>("Caption")->text(), "Tabs 2");
  EXPECT_EQ(shop->ckTabs[1]->mark, shop->ckTabs[1]->node().find<Image>("mark"));
  EXPECT_EQ(shop->ckTabs[1]->mark->mode, Image::Mode::Sliced);
  // Records hold parts too.
  ASSERT_EQ(shop->prices.size(), 3u);
  EXPECT_TRUE(shop->prices[2].txtAmount && shop->prices[2].sprKind);
}

TEST_F(Templates, ObjectsOfTheSceneShowThePictureOfTheirName) {
  write("derived.json", R"({ "BID_GoldMine": "Building", "BID_ArcherTower": "Tower" })");
  write("templates/Models/Tower.json", R"({
    "is": "Node",
    "BuildingRoot": { "is": "Sprite2D" },
    "ruin": { "is": "Sprite2D", "picture": "brokenbuild" }
  })");
  const Ref<Building> mine = Node::instantiate(Resources::load<Building>("BID_GoldMine"));
  ASSERT_TRUE(mine);
  EXPECT_EQ(mine->buildingRoot->get<Sprite2D>()->picture, "BID_GoldMine");
  EXPECT_EQ(mine->movePlane, mine->node().find("Extras/MovePlane"));
  // A press on the collider is one on the object above it.
  const Vec3 view = mine->buildingRoot->forward() * 20;
  RayHit hit;
  ASSERT_TRUE(castRay({Vec3(0, 0.3f) - view, view}, 100, ~0u, hit));
  EXPECT_EQ(hit.node()->parent(), &mine->node());

  const auto* tower = Resources::load<Tower>("BID_ArcherTower");
  ASSERT_TRUE(tower);
  EXPECT_EQ(tower->buildingRoot->get<Sprite2D>()->picture, "BID_ArcherTower");
  EXPECT_EQ(static_cast<Sprite2D*>(tower->ruin.get())->picture, "brokenbuild");
}

TEST_F(Templates, FilesRefineWhatIsDerivedByName) {
  write("templates/Hero.json", R"({
    "from": "HeroPanel",
    "clicks": 7,
    "txtStars": 5,                      // that many
    "txtLevel": { "text": "12" },
    "btnUpgrade": { "text": "Promote the hero at once", "picture": "BtnGreen" },
    "sprPortrait": { "at": [-300, 20], "size": [120, 150], "picture": "AthenaF" },
    "pfbSkill": { "txtName": { "text": "Skill" } },
    "Ribbon": { "at": [0, 250], "text": "New", "size": 30 }
  })");
  const Logged log;
  const Ref<HeroPanel> hero = open<HeroPanel>("Hero");
  ASSERT_TRUE(hero);
  EXPECT_EQ(log.lines, std::vector<std::string>());
  EXPECT_EQ(hero->clicks, 7);
  EXPECT_EQ(hero->txtStars.size(), 5u);
  EXPECT_EQ(hero->txtLevel->text(), "12");
  EXPECT_EQ(hero->sprPortrait->size(), (Vec2{120, 150}));
  EXPECT_EQ(hero->sprPortrait->picture(), "AthenaF");
  EXPECT_EQ(hero->pfbSkill->txtName->text(), "Skill");
  EXPECT_EQ(hero->node().find<Label>("Ribbon")->text(), "New");
  Driver::click("Promote the hero at once");
  EXPECT_EQ(hero->clicks, 8);
  // The button has grown with its caption.
  EXPECT_GT(hero->btnUpgrade->find<Image>("Plate")->size().x, 200);
  EXPECT_EQ(hero->btnUpgrade->find<Image>("Plate")->picture(), "BtnGreen");
}

TEST_F(Templates, FilesDescribeWholeTrees) {
  write("templates/Card.json", R"({
    "is": "screens.ShopItem", "layer": "Pop",
    "txtName": { "text": "Sword", "size": 20, "pivot": "Left", "color": "#FF0000" },
    "Low": { "txtPrice": { "text": "5" } }
  })");
  write("templates/Shop.json", R"({
    "is": ["Shop", "Panel"],
    "alpha": 0.5,
    "txtGold": "Bar/Right/count",
    "pfbItem": "Card",
    "Bar": {
      "at": [0, 200],
      "Left": { "count": { "text": "left" } },
      "Right": { "count": { "text": "right" } }
    },
    "grid": {
      "is": "Grid", "cellWidth": 90,
      "First": { "from": "Card", "txtName": { "text": "Axe" }, "sprIcon": { "is": "Image" } }
    },
    "btnOut": { "text": "Leave", "click": "OnCloseClick" }
  })");
  const Logged log;
  const Ref<Shop> shop = open<Shop>("Shop");
  ASSERT_TRUE(shop);
  EXPECT_EQ(log.lines, std::vector<std::string>());
  EXPECT_EQ(shop->get<Panel>()->alpha, 0.5f);
  EXPECT_EQ(shop->txtGold->text(), "right");
  EXPECT_EQ(shop->pfbItem, Resources::load<ShopItem>("Card"));
  EXPECT_EQ(shop->pfbItem->txtPrice->text(), "5");
  EXPECT_EQ(shop->pfbItem->txtName->color, Color::fromHex("FF0000"));
  EXPECT_EQ(shop->pfbItem->txtName->node().layer, Layers::Pop);
  const ShopItem& first = *shop->grid->node().find<ShopItem>("First");
  EXPECT_EQ(first.txtName->text(), "Axe");
  EXPECT_TRUE(first.sprIcon) << "which its template lacks";
  EXPECT_EQ(shop->node().find<Button>("btnOut")->click.target, shop);
}

TEST_F(Templates, FaultsGiveOneLineEachAndTheRestWorks) {
  struct Case {
    std::string_view line, complaint;
  };
  const Case cases[] = {
      {R"("is": "Shoop")", R"(there is no component class "Shoop")"},
      {R"("txtGold": { "text": "1", "colour": "#FFFFFF" })", R"(txtGold has no "colour")"},
      {R"("txtGold": { "text": "1", "lineLimit": "many" })",
       "the value does not fit Label.lineLimit"},
      {R"("grid": { "is": "Grid", "at": "left" })", R"("at" takes a list of numbers)"},
      {R"("btnOut": { "text": "Out", "click": "OnFlyClick" })",
       "nothing above btnOut has OnFlyClick among its HANDLERS"},
      {R"("pfbItem": { "from": "Nowhere" })", R"(there is no template "Nowhere")"},
      {R"("txtGold": "Nowhere")", "the value does not fit Shop.txtGold"},
      {R"("txtFood": { "text": "1" "size": 3 })", "a , or } is missing"},
  };
  for (const Case& one : cases) {
    const std::string name = "Shop" + std::to_string(&one - cases);
    write("templates/" + name + ".json",
          fmt::format("{{\n  {}\"txtDiamond\": {{ \"text\": \"3\" }},\n  {}\n}}",
                      one.line.starts_with("\"is\"") ? "" : "\"is\": \"Shop\", ", one.line));
    const Logged log;
    const Node* shop = Resources::load<Node>(name);
    ASSERT_TRUE(shop);
    EXPECT_EQ(log.lines, std::vector{fmt::format("templates/{}.json:3: {}", name, one.complaint)});
    const auto* intact = shop->find<Label>("txtDiamond");
    EXPECT_TRUE(intact ? intact->text() == "3" : one.complaint.starts_with("a , or }"));
  }
}

TEST_F(Templates, ScenesAreMadeOfThem) {
  write("scenes/order.json", R"(["Boot", "Base"])");
  write("scenes/Boot.json", "{}");
  write("scenes/Base.json", R"({
    "Services": { "is": "HeroPanel", "gdSkills": "Hud/cards" },
    "Hud": { "cards": { "is": "Grid" }, "Shop": { "from": "Shop", "txtGold": { "text": "8" } } }
  })");
  TemplateFile::offerScenes();
  Scene::load(1);
  FrameLoop::frame(0.1);
  EXPECT_EQ(Scene::name(), "Base");
  EXPECT_EQ(Scene::first<HeroPanel>()->gdSkills, Scene::find("/Hud/cards")->get<Grid>());
  EXPECT_EQ(Scene::first<Shop>()->txtGold->text(), "8");
  EXPECT_EQ(Scene::find("Boot"), nullptr);
}
