// The model of a pet as screens show it.
#pragma once

class Node;

namespace QelPet {

// A copy for show, below the child "3dRoot" of the holder or else below itself; none when the scene
// has no such model.
Ref<Node> ShowPetModel(int objectId, Node* holder);

}  // namespace QelPet
