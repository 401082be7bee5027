/*
 * Describes the sample records; Student and Teacher name People as their base and list just what
 * they add.
 */
#include "devtools/self_checks/People.h"

namespace ZVTest {

DESCRIBE_ENUM(TitleSk) { MEMBERS(Junior, Expert, Professor); }

DESCRIBE(People) { FIELDS(name, age); }

DESCRIBE(Student, People) { FIELDS(score); }

DESCRIBE(Teacher, People) { FIELDS(title); }

DESCRIBE(Group) { FIELDS(peoples); }

}  // namespace ZVTest
