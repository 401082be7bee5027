// Tables as text: what a spreadsheet writes, and what goes out and comes back in.
#include <gtest/gtest.h>

#include "config/core/CrucialAttribute.h"
#include "core/logs/ZVGdb.h"
#include "devtools/csv/AssetDataReader.h"
#include "devtools/csv/CSVReader.h"
#include "engine/store/Files.h"
#include "engine/time/Clock.h"
#include "game/objects/QELObjectID.h"
#include "tests/engine/store/Logged.h"

using CSV::CSVReader;
using ZVTools::AssetDataReader;

namespace sample {

// Takes tables from text to records and back. Single lines are cut into cells, rows become maps or
// the sample records declared here, and finally records are exported to a file, changed in memory
// and restored from it. Columns and fields find each other by name, through the descriptions
// beside each struct. The reader and the asset tool are shared instances, and the tool loads from
// the file named in its importFile, which must be set before.
struct Level {
  int cost = 0;
  bool open = false;
  float time = 0;
  std::string note;
  DESCRIBED(Level)
};
DESCRIBE(Level) { FIELDS(cost, open, time, note); }

struct House {
  std::string name;
  QELObjectID kind = BID_Hut;
  std::vector<Level> levels;
  DESCRIBED(House)
};
DESCRIBE(House) {
  FIELDS(name, kind, levels);
  // A row with an empty cell for a marked field makes no record. Level has no such mark and takes
  // even empty rows.
  MARK(name, CSV::CrucialAttribute{});
}

// Has one field more than House, so a table of both has a column that stays empty for a plain
// house.
struct Tower : House {
  int range = 0;
  DESCRIBED(Tower)
};
// Naming House here brings its fields along, so name and kind are columns of a tower, too.
DESCRIBE(Tower, House) { FIELDS(range); }

// Shares two field names with Tower, but with other types: a number where the tower has text, and
// a double where it has an int.
struct Sign {
  int name = 4;
  double range = 0;
  DESCRIBED(Sign)
};
DESCRIBE(Sign) { FIELDS(name, range); }

}  // namespace sample

using namespace sample;

namespace {

const CSVReader& reader() { return CSVReader::Instance(); }

// The cells of a line, each in brackets.
std::string cells(const std::string& line) {
  std::string found;
  for (const auto& column : reader().ReadCsvData(line)) {
    // A cell may be missing altogether, which is not the same as empty: an empty one still prints
    // as a pair of brackets.
    if (column[0]) found += "[" + *column[0] + "]";
  }
  return found;
}

}  // namespace

TEST(Csv, Cells) {
  // A comma at the end opens no further cell, so "a," is one cell, while ",a" is two. A carriage
  // return outside quotes leaves an empty cell behind it. A quote encloses a cell just when it is
  // its first letter: with a blank before it, the comma inside splits the cell.
  const std::pair<const char*, const char*> lines[] = {
      {"a,b,c", "[a][b][c]"},
      {"a,,c", "[a][][c]"},
      {",a", "[][a]"},
      {"a,", "[a]"},
      {"a,b\r", "[a][b][]"},
      {"a\rb", "[a][][b]"},
      {"", ""},
      {",", "[]"},
      {R"("x,y",z)", "[x,y][z]"},
      {"\"x\ry\",z", "[x\ry][z]"},
      {R"("a ""b""",c""d)", R"([a "b"][c"d])"},
      {R"("")", R"(["])"},
      {R"( "a,b")", R"([ "a][b"])"},
      {R"("a"b,c)", "[a][b][c]"},
      {R"("a,b)", R"(["a][b])"},
      {R"("a"")", R"([a]["])"},
      {R"(""")", R"([""])"},
  };
  for (const auto& [line, expected] : lines) EXPECT_EQ(cells(line), expected) << line;
}

TEST(Csv, RowsBecomeMapsAndRecords) {
  // Four lines follow the titles, the last two of them empty. As maps two rows remain, for empty
  // cells leave no key and rows without keys are dropped. As House one remains, as Level all four.
  const std::string text = "name,cost,kind, open\nA, 12 ,BID_Wall,1\n,3,,\n\n";
  const auto rows = reader().ReadCsvDiagram(text);
  ASSERT_EQ(rows.size(), 2u);
  // A map keeps the blanks of a cell; turning it into a number, as for the level below, ignores
  // them.
  EXPECT_EQ(rows[0].get("cost"), " 12 ");
  EXPECT_EQ(rows[1].keys(), std::vector<std::string>{"cost"});

  const auto houses = reader().ReadCsvDiagram<House>(text);
  ASSERT_EQ(houses.size(), 1u) << "without its name a house is none";
  EXPECT_EQ(houses[0]->kind, BID_Wall);
  const auto levels = reader().ReadCsvDiagram<Level>(text);
  ASSERT_EQ(levels.size(), 4u);
  EXPECT_EQ(levels[0]->cost, 12);
  EXPECT_FALSE(levels[0]->open) << "the title has a blank";

  // A cell that does not fit its field throws instead of leaving a default. Even "true" in small
  // letters is refused, though the "True" of an export is read.
  EXPECT_THROW(reader().ReadCsvDiagram<Level>("cost\nmany"), std::invalid_argument);
  EXPECT_THROW(reader().ReadCsvDiagram<Level>("open\ntrue"), std::invalid_argument);
  EXPECT_THROW(reader().ReadCsvDiagram<House>("name,kind\nA,Castle"), std::invalid_argument);
  // More cells than titles are an error, and so is a title that comes twice.
  EXPECT_THROW(reader().ReadCsvDiagram("a\n1,2"), std::invalid_argument);
  EXPECT_THROW(reader().ReadCsvDiagram("a,a\n1,2"), std::invalid_argument);

  // Nothing between two separators adds no element, so four parts give three numbers.
  EXPECT_EQ(reader().GetUnitTypeJointArray(*valueTypeOf<int>(), "1;;2;3", ";"),
            (ValueList{1, 2, 3}));
}

TEST(Csv, WhatGoesOutComesBackIn) {
  // The tool writes to a relative path, so the working folder must be the test's own before the
  // export.
  Files::working(Files::data());
  const auto house = std::make_shared<House>();
  house->name = "House";
  house->levels = {
      {10, true, 0.1f, "a,\"b\""}, {20, false, 1e-9f, "\"\"c"}, {30, true, 3, "two\nlines"}};
  const auto tower = std::make_shared<Tower>();
  tower->name = "\"";
  tower->kind = BID_Wall;
  tower->range = 7;
  auto& tool = AssetDataReader::Instance();
  tool.ExportAssetToCsv("all_", {house, tower}, typeOf<Level>(), {}, "level", "", false);
  // The tool puts the local time, to the minute, behind the prefix.
  const std::string file =
      "all_" + Clock::localDate(Clock::unixSeconds(), "yyyy_MM_dd_HH_mm") + ".csv";
  const std::string text = Files::read(file).value_or("");
  // Each level gets a row, counted from 1, with the fields of its owner repeated. A tower without
  // levels still gets one row, with the level's cells empty. A comma in a note puts it in quotes,
  // quotes inside are doubled, and a line break is written as two letters so that the row stays on
  // one line.
  EXPECT_EQ(text,
            "level,name,kind,range,cost,open,time,note\n"
            "1,House,BID_Hut,,10,True,0.1,\"a,\"\"b\"\"\"\n"
            "2,House,BID_Hut,,20,False,1e-09,\"\"\"\"\"c\"\n"
            "3,House,BID_Hut,,30,True,3,two\\nlines\n"
            "1,\"\",BID_Wall,7,,,,\n");

  // Kept for comparison, because the house now loses its third level, its kind and the tower its
  // range, all of which the file must bring back.
  const std::vector<Level> before = house->levels;
  house->levels.resize(2);
  house->kind = BID_Farm;
  tower->range = 0;
  tool.LoadAssetFromCsv({house, tower}, typeOf<Level>(), "name");
  EXPECT_EQ(house->levels.size(), 2u) << "no file is named yet";
  tool.importFile = file;
  tool.LoadAssetFromCsv({house, tower}, typeOf<Level>(), "name");
  ASSERT_EQ(house->levels.size(), 3u);
  for (int i = 0; i < 3; ++i) {
    EXPECT_EQ(house->levels[i].cost, before[i].cost);
    EXPECT_EQ(house->levels[i].open, before[i].open);
    EXPECT_EQ(house->levels[i].time, before[i].time);
  }
  EXPECT_EQ(house->levels[0].note, before[0].note);
  EXPECT_EQ(house->levels[1].note, before[1].note);
  EXPECT_EQ(house->kind, BID_Hut);
  EXPECT_EQ(tower->range, 7);

  tool.ExportAssetToCsv("towers_", {house, tower}, typeOf<Level>(), {}, "level", "range", true);
  // Cutting the four letters of "all_" leaves the time, which the second export is expected to
  // share.
  const auto towers =
      tool.LoadDataFromCsv<Tower>(Files::read("towers_" + file.substr(4)).value_or(""), "name");
  ASSERT_EQ(towers.size(), 1u);
  EXPECT_EQ(towers[0]->name, "\"");
}

TEST(Csv, PropertiesAreCopiedWhereTheyFit) {
  const Logged log;
  const auto tower = std::make_shared<Tower>();
  tower->name = "12";
  tower->range = 3;
  const auto sign = std::make_shared<Sign>();
  ZVTools::ZVGdb::IsDebug(true);
  // The target comes first. The name stays 4 although "12" could be read as a number, since text
  // is not converted here; the int 3 does fit into a double.
  reader().CopyProperties(sign, tower);
  ZVTools::ZVGdb::IsDebug(false);
  EXPECT_EQ(sign->name, 4);
  EXPECT_EQ(sign->range, 3);
  EXPECT_EQ(log.count("Err: Name=name,sample.Tower does not fit into sample.Sign"), 1);
}
