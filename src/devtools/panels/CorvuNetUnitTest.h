// Asks the gateway by hand and logs the answers. Whoever calls these routines runs them.
#pragma once

class Form;
class Routine;

namespace ZVTest {

class CorvuNetUnitTest {
 public:
  static Routine RequestWeb(std::string url, std::shared_ptr<Form> form);
  // The reply, or the error of the transfer.
  static Routine WwwLoadGameway();
  // Both, since a refusal has a text, too.
  static Routine CorvuWebRequestLoadGameway();
  DESCRIBED(CorvuNetUnitTest)
};

}  // namespace ZVTest
