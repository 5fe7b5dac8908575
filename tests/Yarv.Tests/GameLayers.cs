using System.Runtime.CompilerServices;

namespace Yarv.Tests;

/// <summary>The game's layers are there for every test, whichever runs first.</summary>
static class GameLayers
{
    [ModuleInitializer]
    internal static void Define()
    {
        LayerID.Setup();
        SortingLayerID.Setup();
    }
}
