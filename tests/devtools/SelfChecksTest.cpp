// The developers' checks run the game's own mapper, scripts, requests and curves. All of them must
// say what they say while all is well.
#include <gtest/gtest.h>

#include "boot/start/ServerConfig.h"
#include "config/items/ConsumableConf.h"
#include "config/items/ItemConfManager.h"
#include "devtools/self_checks/SelfChecks.h"
#include "devtools/self_checks/Serialization.h"
#include "devtools/self_checks/ZVBezierTest.h"
#include "engine/draw/Line.h"
#include "engine/object/Node.h"
#include "engine/script/ScriptVm.h"
#include "net/requests/AssetsHelper.h"
#include "scripting/AppConst.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelManager.h"
#include "tests/backend/RunningBackend.h"
#include "tests/engine/store/Logged.h"
#include "tests/scripting/SignedFolder.h"

using SkrelFramework::SkrelManager;
using ZVTest::SelfChecks;

namespace {

// Parts of lines, in the order in which they must come.
const std::map<std::string, std::vector<std::string>> expected = {
    {"Bindable values",
     {"tp=ZVFramework.ZVBindableProperty", "subTp=ZVFramework.ZVBindableProperty<int>",
      "IsGenericType=True", "isBaseType=True", "args=int", "OnScoreChanged=1", "OnScoreChanged=2",
      "OnScoreChanged=1", "OnStartClick..."}},
    {"Bindable records",
     {R"("gold":100)",
      R"("isAdult":true, "age":21, "score":99, "info":"abc", "results":[111, 150, 160, 170])",
      "jstr1==jstr2 =>True", "jstr1==jstr3 =>True"}},
    {"JSON records",
     {"Professor", R"("peoples")", R"("score":100)", "2", "title=Professor", "name=18", "age=33"}},
    {"JSON marks", {"age=0", R"({"age":21})"}},
    {"JSON of other types",
     {R"("tarr":[12, "Julia...", {"name":"Marcus", "age":20}], "ele":{"name":"Marcus", "age":20})",
      "old jstr=", R"(sns jstr={"star":12)", "old sns jstr="}},
    {"JSON timing", {"RecordText=", "RuntimeJSON=", "JsonDataReflector=", "SkrelFramework.ClsNum"}},
    {"Gift of the mail", {"ReqItemCells=3"}},
    {"Class members",
     {"field=publicSubFldA", "field=privateSubFldA", "field=publicBaseFldA",
      "property=PublicSubPrpA", "method=PrivateSubFuncA", "method=PrivateBaseFuncA"}},
    {"Overrides", {"AA Say", "BB Say", "CC Say"}},
    {"Record parser", {"name=TestData"}},
    {"Script callbacks",
     {"Test Delegate", "SayHello!", "Delegate Call two method. My age is 20", "Test Action",
      "SayHello!", "Action Call two method. My age is 20", "Clear", "SayHello!"}},
    {"Script functions", {}},
    {"Script modules", {"CallModuleMethod...", "CallModuleMethodEx..."}},
    {"Web requests", {"start open", "start open", "web received!"}},
    {"Gateway", {R"("code":0)"}},
    {"Gateway, whole reply", {R"("code":0)"}},
};

// Adds a row to the game's shared item table. How many fit together decides how many cells a gift
// fills, so the check of the mail can name its number of cells only with these rows in place.
void addItem(const std::string& code, int together) {
  const auto row = std::make_shared<Conf::ConsumableConf>();
  row->item_code = code;
  row->max_stack = together;
  Conf::ItemConfManager::Instance()->cnf_item_consumables.push_back(row);
}

// Runs a piece of script in the game's own environment and gives its first result as text, so a
// number comes back as "10".
std::string script(const std::string& text) {
  return SkrelManager::Instance()->Env()->run(text, "Test").first().text();
}

// A type of its own for this pair of key and value, since a description belongs to a named type.
struct Ages : ZVTest::Serialization<std::string, int> {
  using Serialization::Serialization;
  DESCRIBED(Ages)
};
// The dictionary is written as two lists, keys and values, and is put together again from them
// after reading.
DESCRIBE(Ages, RecordSteps) { FIELDS(keys, values); }

}  // namespace

TEST(SelfChecks, AllPass) {
  const Provoked errors({"can not find conf"});  // the scripts are no bundles
  const RunningBackend backend;
  const SignedFolder modules(Files::data() + "/assets/SkrelFramework/ZVLua");
  SignedFolder::copyModules(modules.folder);
  // Signing comes after the copying, so that the signatures cover the modules which are now in the
  // folder.
  modules.sign();
  // Both addresses must lead to the test's own backend before the gateway is set up and the
  // scripts start.
  AssetsHelper::Instance()->SvConfig()->gateway = backend.address();
  *SkrelFramework::AppConst::WebUrl = backend.address();
  QuvLua::QelCsProxy::Instance()->InitGateway(R"({"LuaEnable": 1})");
  SkrelManager::Instance()->Running();
  addItem("2020001", 3);
  addItem("3020001", 2);
  Node::create("Tools")->add<SelfChecks>();
  // Gives the component just added a frame to start in before its checks are run.
  FrameLoop::frame(0.03);

  for (const SelfChecks::Check& check : SelfChecks::all()) {
    // A fresh log for each check, so that lines of an earlier one cannot count for it.
    const Logged log;
    check.run();
    // Throws for a check without an entry, so whoever adds a check must add its lines to the table
    // above.
    const std::vector<std::string>& parts = expected.at(check.name);
    // The number of parts found and of lines read. Both outlive a single call of the function
    // below, which goes on where it stopped when the next frame brings more lines.
    std::size_t next = 0, read = 0;
    const auto complete = [&] {
      // A line can fulfil one part at most, and each part is sought after the line of the one
      // before. So "OnScoreChanged=1", "=2" and "=1" need three lines in this order. An empty list
      // of parts is complete at once.
      for (; read < log.lines.size() && next < parts.size(); ++read)
        next += log.lines[read].find(parts[next]) != std::string::npos;
      return next == parts.size();
    };
    EXPECT_TRUE(FrameLoop::runUntil(complete, 20))
        << check.name << " does not say " << parts[std::min(next, parts.size() - 1)] << "\n"
        << text::join(log.lines, "\n");
  }
  // Reads what the scripts have kept from the checks, so this must come after the loop.
  EXPECT_EQ(script("return QelLuaProxy.modes"), "10");
  EXPECT_EQ(script("return ClassTest.heard"), "Julia 26 Julia001 30 ");
}

TEST(SelfChecks, DictionariesSurviveTheRecordText) {
  Ages ages(std::make_shared<Dictionary<std::string, int>>(
      Dictionary<std::string, int>{{"Julia", 20}, {"Marcus", 30}}));
  // Starts without a dictionary, so whatever it holds afterwards was read from the text.
  Ages copy;
  ASSERT_TRUE(record::read(record::write(ages), copy));
  EXPECT_EQ(copy.ToDictionary()->keys(), ages.ToDictionary()->keys());
  EXPECT_EQ(copy.ToDictionary()->get("Marcus"), 30);
}

TEST(SelfChecks, CurvesGoThroughTheirMarkers) {
  auto* const curve = Node::create("Curve")->add<ZVTest::ZVBezierTest>();
  // Puts the five markers on a parabola, at (0,0), (1,1), (2,4), (3,9) and (4,16), so no two share
  // a place and a mix-up would show.
  float x = 0;
  for (Ref<Node>* marker : {&curve->startPoint, &curve->selectPoint, &curve->tangent1,
                            &curve->tangent2, &curve->endPoint}) {
    *marker = Node::create("Marker");
    (*marker)->position({x, x * x, 0});
    ++x;
  }
  for (const auto& [polygon, points] : {std::pair(false, 20), std::pair(true, 85)}) {
    curve->isPolygon = polygon;
    // Asks for a new calculation. The curve clears the mark itself once it has drawn, so it must
    // be set again for each shape.
    curve->bRefresh = true;
    FrameLoop::frame(0.03);
    EXPECT_EQ(curve->get<Line>()->count(), points);
    EXPECT_FALSE(curve->bRefresh);
  }
  // The polygon came last, so the line still has its 85 points; with the 20 of the curve there
  // would be no index 21. Five markers make four stretches, and 84 steps divided by four give 21,
  // where the second marker is expected.
  EXPECT_EQ(curve->get<Line>()->points[21], curve->selectPoint->position());
}
