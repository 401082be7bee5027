/*
 * Feeds lists of mixed types, enums, swapped texts and numbers, and unusual values to the JSON
 * code and logs the results. Nothing is compared with an expected value, so the reader has to
 * judge the log. TestAllUnits runs the private tests in turn; TestAttr and TestUnknowTypes are
 * started separately.
 */
#include "devtools/self_checks/JsonUnitTest.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/json/ServerNameAttribute.h"
#include "core/logs/ZVGdb.h"
#include "devtools/self_checks/People.h"
#include "devtools/self_checks/Serialization.h"
#include "engine/store/RecordText.h"
#include "net/requests/ZVSnsProxy.h"

using VqJson::JsonDataReflector;
using VqJson::RuntimeJSON;
using ZVTools::ZVGdb;

namespace ZVTest {

namespace {

// A class of its own rather than an alias, because DESCRIBE needs a named type to attach the
// fields to.
class PeopleList : public Serialization<std::shared_ptr<People>> {
 public:
  using Serialization::Serialization;
  DESCRIBED(PeopleList)
};
DESCRIBE(PeopleList) { FIELDS(target); }

// The elements are held as pointers to People, so the student's score and the teacher's title
// survive in memory. Whether they reach the text depends on the writer.
std::shared_ptr<std::vector<std::shared_ptr<People>>> studentAndTeacher() {
  const auto student = std::make_shared<Student>();
  student->name = sampleName;
  student->age = 20;
  student->score = 100;
  const auto teacher = std::make_shared<Teacher>();
  teacher->name = std::string(sampleName) + "001";
  teacher->age = 30;
  teacher->title = TitleSk::Professor;
  // The vector's type is spelled out because make_shared cannot deduce it from a braced list.
  return std::make_shared<std::vector<std::shared_ptr<People>>>(
      std::vector<std::shared_ptr<People>>{student, teacher});
}

std::string encoded(const VqJson::AnyRecord& record) {
  return RuntimeJSON::jsonEncode(JsonDataReflector::Instance()->getJsonDataFromObject(record));
}

}  // namespace

DESCRIBE(JsonUnitTest, Object) { FUNCTIONS(Instance, TestAllUnits, TestAttr, TestUnknowTypes); }

DESCRIBE(JsonUnitTest::AttrClass) {
  FIELDS(name, age);
  MARK(name, VqJson::NoEncode{});
  MARK(age, VqJson::NoDecode{});
}

void JsonUnitTest::TestAllUnits() {
  TestEnum();
  TestClassExtends();
  TestArray();
  TestStringNumber();
}

void JsonUnitTest::TestEnum() {
  Teacher teacher;
  // The doubled braces are the format's escape for single ones, and the lone pair takes the sample
  // name. The title is given by its member name, not by its number.
  record::read(fmt::format(R"({{"title": "Professor", "name": "{}", "age": 20}})", sampleName),
               teacher);
  ZVGdb::E(enumText(teacher.title));
}

// The mapper writes each element as what it is, the record text as what the list declares.
void JsonUnitTest::TestClassExtends() {
  // One group goes to both writers, so any difference between the two log lines comes from the
  // writers.
  Group group{studentAndTeacher()};
  ZVGdb::E(record::write(group));
  ZVGdb::E(encoded(group));
}

void JsonUnitTest::TestArray() {
  PeopleList list(studentAndTeacher());
  const std::string text = record::write(list);
  ZVGdb::E(text);
  // Reads into a second, empty wrapper, so a logged size of 2 shows that both elements made the
  // way through the text and back.
  PeopleList copy;
  record::read(text, copy);
  ZVGdb::E(static_cast<int>(copy.ToList()->size()));
}

// Numbers as texts and the other way round.
void JsonUnitTest::TestStringNumber() {
  Teacher teacher;
  // The title is the number of Professor as a text, the name is a bare number and the age is a
  // text. The log shows what each field made of it.
  record::read(R"({"title": "2", "name": 18, "age": "33"})", teacher);
  ZVGdb::E("title=" + enumText(teacher.title));
  ZVGdb::E("name=" + teacher.name);
  ZVGdb::E(fmt::format("age={}", teacher.age));
}

void JsonUnitTest::TestAttr() {
  // The map offers age 21, but the mark on age keeps it from being read, so the default 0 should
  // be logged.
  const auto read = JsonDataReflector::Instance()->getCustomObjectFromJsonData<AttrClass>(
      JsonMap{{"name", sampleName}, {"age", 21}});
  ZVGdb::E(fmt::format("age={}", read->age));
  // The opposite direction: the age of 21 is written and the name is left out.
  ZVGdb::E(encoded(AttrClass{sampleName, 21}));
}

JsonMap JsonUnitTest::TestHs() const {
  // Goes into the map twice, under "ele" and inside the list "tarr", so its vector is also met one
  // and two levels down.
  const JsonValue element = JsonMap{{"name", "Marcus"}, {"age", 20}, {"pos", Vec3{1, 1, 1}}};
  return {{"star", 12},
          {"age", 22},
          {"pos", Vec3{0, 0, 1}},
          {"tarr", JsonList{Vec3{}, 12, Vec3{0, 0, 1}, std::string(sampleName) + "...", element}},
          {"ele", element},
          {"score", 12.8f},
          {"high", 22.8f},
          {"name", sampleName}};
}

// Requests are written by the same writer, but through their own front.
void JsonUnitTest::TestUnknowTypes() {
  // The switch is shared by everything that encodes, so its value is kept here and put back at the
  // end.
  const bool before = RuntimeJSON::sUseJsonEx();
  const JsonValue map = TestHs();
  // Sets the switch before it encodes, so no line depends on the mode the line before it left. The
  // same map is written four times, by two fronts in two modes.
  const auto log = [&](bool extended, const std::string& label, auto&& encode) {
    RuntimeJSON::sUseJsonEx(extended);
    ZVGdb::E(label + "=" + encode(map));
  };
  log(true, "jstr", RuntimeJSON::jsonEncode);
  log(false, "old jstr", RuntimeJSON::jsonEncode);
  log(true, "sns jstr", ZVSnsProxy::jsonEncode);
  log(false, "old sns jstr", ZVSnsProxy::jsonEncode);
  RuntimeJSON::sUseJsonEx(before);  // in plain mode some requests would not be written any more
}

}  // namespace ZVTest
