// Asks the gateway by hand and logs the answers.
#pragma once

class Form;
class Routine;

namespace ZVTest {

class CorvuNetUnitTest {
 public:
  static Routine RequestWeb(std::string url, std::shared_ptr<Form> form);
  static Routine WwwLoadGameway();
  static Routine CorvuWebRequestLoadGameway();
  DESCRIBED(CorvuNetUnitTest)
};

}  // namespace ZVTest
