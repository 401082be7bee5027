#include "devtools/self_checks/People.h"

namespace ZVTest {

DESCRIBE_ENUM(TitleSk) { MEMBERS(); }

DESCRIBE(Group) {}

DESCRIBE(People) {}

DESCRIBE(Student, People) {}

DESCRIBE(Teacher, People) {}

}  // namespace ZVTest
