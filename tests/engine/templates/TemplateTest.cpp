/*
 * Writes JSON templates and scenes into the application folder, loads them through Resources or
 * Scene and looks at the node trees that come out. The fixture provides a UI root with a camera,
 * under which open places a copy of a loaded template. The component classes declared here give
 * the files names to refer to: classes by "is", parts by member name and handlers by "click".
 * Faulty files are judged by their log lines and by what still works beside the fault.
 */
#include "engine/camera/Layers.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Widgets.h"
#include "tests/engine/store/Logged.h"

namespace {

struct HeroPanel : Component {
  Ref<Grid> gdSkills;
  DESCRIBED(HeroPanel)
};
DESCRIBE(HeroPanel, Component) { PARTS(gdSkills); }

struct ShopItem : Component {
  Ref<Image> sprIcon;
  Ref<Label> txtName, txtPrice;
  DESCRIBED(ShopItem)
};
DESCRIBE(ShopItem, Component) { PARTS(sprIcon, txtName, txtPrice); }

struct Shop : Component {
  Ref<Label> txtGold;
  Ref<Grid> grid;
  Ref<ShopItem> pfbItem;
  void OnCloseClick() {}
  DESCRIBED(Shop)
};
DESCRIBE(Shop, Component) {
  PARTS(txtGold, grid, pfbItem);
  HANDLERS(OnCloseClick);
}

class Templates : public testing::Test {
 protected:
  void SetUp() override {
    Files::application(Files::data() + "/assets");
    root = Node::create("UI");
    root->add<UiRoot>();
    Node* const eye = Node::create("Camera", root);
    eye->localPosition({0, 0, -320});
    eye->add<Camera>();
    eye->add<UiCamera>();
  }
  // A failed ASSERT leaves only this function, not the test that calls it; the test is marked as
  // failed but goes on.
  static void write(const std::string& name, std::string_view text) {
    ASSERT_TRUE(Files::write(Files::application() + "/" + name, text));
  }
  // Runs one frame after the copy is made, so the checks see the tree as it is after a frame. The
  // result hangs below root.
  template <class T>
  T* open(const std::string& name) {
    T* const made = Node::instantiate(Resources::load<T>(name), root);
    FrameLoop::frame(0.1);
    return made;
  }
  Node* root = nullptr;
};

// Card is used in two ways: pfbItem refers to the loaded template itself, while "First" is a copy
// that overrides the name and adds an icon. Two nodes are called "count", so only the full path
// can pick the right one.
TEST_F(Templates, FilesDescribeWholeTrees) {
  write("templates/Card.json", R"({
    "is": "ShopItem", "layer": "Pop",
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
  // Begins after the files are written, so an empty list means that loading and opening Shop
  // logged nothing.
  const Logged log;
  const Ref<Shop> shop = open<Shop>("Shop");
  ASSERT_TRUE(shop);
  EXPECT_EQ(log.lines, std::vector<std::string>());
  EXPECT_EQ(shop->get<Panel>()->alpha, 0.5f);
  EXPECT_EQ(shop->txtGold->text(), "right");
  EXPECT_EQ(shop->pfbItem, Resources::load<ShopItem>("Card"));
  EXPECT_EQ(shop->pfbItem->txtPrice->text(), "5");
  EXPECT_EQ(shop->pfbItem->txtName->color, Color::fromHex("FF0000"));
  // The layer is given on the card's root only, and its child has it too.
  EXPECT_EQ(shop->pfbItem->txtName->node().layer, Layers::Pop);
  const ShopItem& first = *shop->grid->node().find<ShopItem>("First");
  EXPECT_EQ(first.txtName->text(), "Axe");
  EXPECT_TRUE(first.sprIcon) << "which its template lacks";
  // The file gives just the handler's name; the target found for it is the component further up
  // that has this handler.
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
      {R"("from": "Nowhere")", R"(there is no template "Nowhere")"},
      {R"("txtGold": "Nowhere")", "the value does not fit Shop.txtGold"},
      {R"("txtFood": { "text": "1" "size": 3 })", "a , or } is missing"},
  };
  for (const Case& one : cases) {
    // The offset in the array makes the names "Shop0" to "Shop8", one file for each case.
    const std::string name = "Shop" + std::to_string(&one - cases);
    write("templates/" + name + ".json",
          fmt::format("{{\n  {}\"txtDiamond\": {{ \"text\": \"3\" }},\n  {}\n}}",
                      one.line.starts_with("\"is\"") ? "" : "\"is\": \"Shop\", ", one.line));
    const Logged log;
    const Node* shop = Resources::load<Node>(name);
    ASSERT_TRUE(shop);
    // Compares the whole list, so a second complaint about the same fault fails as well.
    EXPECT_EQ(log.lines, std::vector{fmt::format("templates/{}.json:3: {}", name, one.complaint)});
    const auto* intact = shop->find<Label>("txtDiamond");
    // Only the text that is broken as JSON may lose the label; in the other cases it must be there
    // and say "3".
    EXPECT_TRUE(intact ? intact->text() == "3" : one.complaint.starts_with("a , or }"));
  }
}

TEST_F(Templates, ScenesAreMadeOfThem) {
  // The order gives the scenes their numbers: Boot is 0 and Base is 1, the one loaded below.
  write("scenes/order.json", R"(["Boot", "Base"])");
  write("scenes/Boot.json", "{}");
  write("templates/Shop.json", R"({ "is": "Shop", "txtGold": { "text": "" } })");
  // "Hud/cards" lies outside of Services, so the path has to be found from the top of the scene.
  // The "Shop" node takes the template and replaces its empty gold text by "8".
  write("scenes/Base.json", R"({
    "Services": { "is": "HeroPanel", "gdSkills": "Hud/cards" },
    "Hud": { "cards": { "is": "Grid" }, "Shop": { "from": "Shop", "txtGold": { "text": "8" } } }
  })");
  // Comes after the scene files are written and before the load by number.
  TemplateFile::offerScenes();
  Scene::load(1);
  FrameLoop::frame(0.1);
  EXPECT_EQ(Scene::name(), "Base");
  EXPECT_EQ(Scene::first<HeroPanel>()->gdSkills, Scene::find("/Hud/cards")->get<Grid>());
  EXPECT_EQ(Scene::first<Shop>()->txtGold->text(), "8");
  EXPECT_EQ(Scene::find("Boot"), nullptr);
}

}  // namespace
