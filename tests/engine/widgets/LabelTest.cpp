// How texts are read, broken into lines and measured.
#include "engine/widgets/Label.h"

#include <gtest/gtest.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/TextLayout.h"
#include "engine/widgets/Translation.h"
#include "engine/widgets/UiRoot.h"

namespace {

// The letters as they are seen: lines between bars, and a colour where it begins.
std::string shown(const TextLayout& layout) {
  // Bars and colours are written only where they change, so one string compares letters, line
  // breaks and colours together. "<>" marks the return to letters without a colour of their own.
  std::string all;
  int line = 0;
  std::optional<Color> color;
  for (const TextLayout::Letter& letter : layout.letters) {
    // One bar for each line passed, so that empty lines between letters show up too.
    for (; line < letter.line; ++line) all += '|';
    if (letter.color != color) all += letter.color ? "<" + letter.color->hex() + ">" : "<>";
    color = letter.color;
    all += text::fromCharacters(std::u32string(1, letter.character));
  }
  // Lines after the last letter have no letter to announce them; this adds their bars, as for a
  // text that ends in a line break.
  for (; line + 1 < static_cast<int>(layout.lines.size()); ++line) all += '|';
  return all;
}

Label& makeLabel(const std::string& text, float letters = 20) {
  auto* label = Node::create("label")->add<Label>();
  label->letterSize(letters);
  label->text(text);
  return *label;
}

}  // namespace

TEST(Label, ReadsMarkup) {
  // Colours nest: [-] returns to the one before, and one too many is swallowed. Brackets without
  // exactly six hex digits or a known tag stay as text. A backslash followed by n breaks the line
  // as a real line break does, but withoutMarkup() leaves both as they are.
  struct Case {
    std::string text, expected, plain;
  } cases[] = {
      {"[FFFFFF][[EBAE09]Name[FFFFFF]]", "<FFFFFF>[<EBAE09>Name<FFFFFF>]", "[Name]"},
      {"a[ff0000]b[00FF00]c[-]d[-]e[-]f", "a<FF0000>b<00FF00>c<FF0000>d<>ef", "abcdef"},
      {"[12345][1234567][ghijkl][][", "[12345][1234567][ghijkl][][", "[12345][1234567][ghijkl][]["},
      {"one\\ntwo\nthree\r\n", "one|two|three|", "one\\ntwo\nthree\r\n"},
      {"see [url]http://a.b/c[/url]!", "see http://a.b/c!", "see http://a.b/c!"},
      {"", "", ""},
  };
  // Both readers get the same text, so they have to agree on what is a tag.
  for (const Case& one : cases) {
    EXPECT_EQ(shown(TextLayout(one.text, *Font::standard(), {})), one.expected);
    EXPECT_EQ(Label::withoutMarkup(one.text), one.plain);
  }
  // With markup off even the written \n stays two visible characters.
  EXPECT_EQ(shown(TextLayout("[FF0000]me\\n[url]", *Font::standard(), {.markup = false})),
            "[FF0000]me\\n[url]");
}

TEST(Label, WrapsAtWordsAndBetweenCharacters) {
  // A comma may not begin a line, so 三 moves down with it. A space at a break stays on the upper
  // line without counting towards its width. A word too long for the line is cut between letters,
  // and a width below one letter still takes one letter per line.
  struct Case {
    std::string text;
    float width;  // in letter heights; those of these scripts are one wide
    int limit;
    std::string expected;
  } cases[] = {
      {"一二三四五六七", 3, 0, "一二三|四五六|七"},
      {"一二三，四五", 3, 0, "一二|三，四|五"},
      {"안녕하세요", 2, 0, "안녕|하세|요"},
      {"우리 도시", 4, 0, "우리 |도시"},
      {"一二 三四", 2, 0, "一二 |三四"},
      {"wi wi wi", 2, 0, "wi |wi |wi"},
      {"一二三四五六七", 3, 2, "一二三|四五六"},
      {"a\nb\nc", 0, 2, "a|b"},
      {"wi iiiiiiiiii", 2, 1, "wi ii"},
      {"一二三", 0.5f, 0, "一|二|三"},
  };
  for (const Case& one : cases) {
    const TextLayout layout(one.text, *Font::standard(),
                            {.lineWidth = one.width, .lineLimit = one.limit});
    EXPECT_EQ(shown(layout), one.expected);
    // Widths below one letter are left out, as a single letter is already wider than they are.
    EXPECT_TRUE(one.width < 1 || layout.size().x <= one.width || one.width == 0);
  }
}

TEST(Label, IsMeasuredInTheCallThatSetsIt) {
  Label& label = makeLabel("一二三", 20);
  EXPECT_EQ(label.relativeSize(), (Vec2{3, 1}));
  label.text("一二三四\n五");
  // Lines are 1.2 letter heights apart and the first counts 1: two lines of 20 make 20 * 2.2 = 44,
  // and the three at a width of 40 make 20 * 3.4 = 68.
  EXPECT_EQ(label.printedSize(), (Vec2{80, 44}));
  label.lineWidth = 40;
  EXPECT_EQ(label.printedSize(), (Vec2{40, 68}));
  // The line width is in UI units and not in letters: 40 holds two letters of 20 but four of 10.
  label.letterSize(10);  // then more letters fit
  EXPECT_EQ(label.printedSize(), (Vec2{40, 22}));
  label.node().localScale({10, -10, 1});
  EXPECT_EQ(label.printedSize(), (Vec2{40, 22}));
  label.text("");
  // An empty text has no width but keeps the height of one line.
  EXPECT_EQ(label.relativeSize(), (Vec2{0, 1}));
}

TEST(Label, KnowsTheLinkUnderAPoint) {
  Label& label = makeLabel("一二[url]三四[/url]\n五", 10);
  label.pivot = Pivot::TopLeft;
  // With the pivot at the top left, letters of 10 run right and down from zero: 三 and 四 cover x
  // from 20 to 40, and the second line begins at y = -12. A [url] without an address gives the
  // text it encloses as its link.
  const struct {
    Vec2 point;
    std::string link;
  } cases[] = {
      {{15, -5}, ""}, {{25, -5}, "三四"}, {{39, -5}, "三四"}, {{45, -5}, ""}, {{5, -17}, ""}};
  for (const auto& one : cases) EXPECT_EQ(label.linkAt(Vec3(one.point)), one.link);
  EXPECT_EQ(label.linkAt(0), "");
  EXPECT_EQ(label.linkAt(2), "三四");
}

TEST(Label, FollowsTheLanguageWithItsKey) {
  std::string word = "Farm";
  // Unknown keys get an empty string, for which the label shows the key itself, as the last check
  // expects.
  Translation::source({Owner::always(), [&](const std::string& key) {
                         return key == "BN_FARM" ? word : std::string();
                       }});
  Label& label = makeLabel("");
  label.key("BN_FARM");
  Label& copy = *Node::instantiate(&label.node())->get<Label>();
  const auto texts = [&] { return label.text() + " " + copy.text(); };
  EXPECT_EQ(texts(), "Farm Farm");
  // A text set by hand releases the copy from the key it was instantiated with, so the change of
  // language passes it by.
  copy.text("Hut");
  word = "农场";
  Translation::changed();
  // The size is asked for before the text on purpose: measuring alone has to fetch the new word.
  EXPECT_EQ(label.relativeSize().x, 2) << "measured before anybody has read it";
  EXPECT_EQ(texts(), "农场 Hut");
  label.key("no key");
  EXPECT_EQ(label.text(), "no key");
}

TEST(Label, TakesRoomByItsPivot) {
  Label& label = makeLabel("一二三四", 10);
  label.text("一二三四\n五");
  // The text is 40 wide and 22 high, two lines of 10. The pivot lies on the node, so centring puts
  // the top left corner at half of each.
  const struct {
    Pivot pivot;
    Vec3 topLeft;
  } cases[] = {
      {Pivot::TopLeft, {0, 0}}, {Pivot::Center, {-20, 11}}, {Pivot::BottomRight, {-40, 22}}};
  for (const auto& one : cases) {
    label.pivot = one.pivot;
    EXPECT_EQ(label.corners()[0], one.topLeft);
  }
}

TEST(Label, PureColorsCanBeReadOnAnyGround) {
  Display::resize(100, 100);
  Node* const root = Node::create("UI");
  root->add<UiRoot>()->activeHeight = 100;
  Node* const eye = Node::create("Camera", root);
  eye->localPosition({0, 0, -50});
  auto* const camera = eye->add<Camera>();
  Label& label = makeLabel("", 40);
  label.node().parent(root, false);
  for (const char* color : {"00FF00", "FF0000", "0000FF"}) {
    // The ground has the very colour of the letters, so the fill alone would be invisible;
    // something around the letters has to stand out.
    camera->background = Color::fromHex(color);
    label.text(text::format("[{0}]on", {color}));
    FrameLoop::frame(0.03);
    const std::vector<std::uint8_t>& pixels = Display::picture()->pixels;
    int apart = 0;  // from their ground
    for (std::size_t i = 0; i < pixels.size(); i += 4) {
      int difference = 0;
      // The first pixel, in a corner that the short text in the middle doesn't reach, serves as
      // the ground. Differences are summed over red, green and blue, without alpha.
      for (std::size_t part = 0; part < 3; ++part)
        difference += std::abs(pixels[i + part] - pixels[part]);
      apart += difference > 200;
    }
    EXPECT_GT(apart, 50) << color;
  }
}
