using System.Numerics;

namespace Yarv;

/// <summary>Lets people from the field stand among the parts of a screen.</summary>
static class OnScreen
{
    /// <summary>To be said again when somebody has got another weapon or other clothes: they don't know of it.</summary>
    /// <param name="sortingOrder">Among the canvases of the screen.</param>
    public static void StandOnScreen(this Human human, Vector3 place, float scale, int sortingOrder)
    {
        human.MoveController.IsEnablePhysics = false;       // or the field would take him back
        human.CleanupFootIK();
        human.LeaveCulling();       // the world's camera doesn't see him
        human.MySkinnedMeshRenderer!.SharedMaterial = CharacterManager.I.HumanPartyTopMaterial!;
        human.Object.SetLayer(LayerID.UI, children: true);
        human.SetSortingLayerId(SortingLayerID.UI);
        human.SetSortingOrder(sortingOrder);
        human.PositionZ = null;
        human.Transform.Position = place;
        human.BaseScale = scale;
        human.IsLeft = false;
        human.UpdatePosture();
    }
}
