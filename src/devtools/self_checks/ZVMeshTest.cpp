/*
 * Builds a quad mesh of side quadSize for the MeshHolder on the same node whenever bRefresh is
 * set.
 */
#include "devtools/self_checks/ZVMeshTest.h"

#include "engine/draw/Mesh.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "game/effects_and_sound/ZVMeshHelper.h"

namespace ZVTest {

DESCRIBE(ZVMeshTest, Component) { PARTS(quadSize, bRefresh); }

void ZVMeshTest::onFrame() {
  // Clears the flag while reading it, so one request builds one mesh and not one per frame.
  if (std::exchange(bRefresh, false)) TestMesh();
}

void ZVMeshTest::TestMesh() {
  if (auto* const holder = get<MeshHolder>())
    holder->mesh = ZVTools::ZVMeshHelper::Instance()->NewQuadMesh(quadSize);
}

DESCRIBE(MonoDirtyTest, Component) { PARTS(testVal); }

DESCRIBE(ZVOrvimTest, Component) { PARTS(age); }

}  // namespace ZVTest
