using System;
using System.Collections.Generic;
using System.Threading.Tasks;

namespace Yarv.SampleWorld;

/// <summary>Everything that the sample world is made of. A new topic is a class with <c>AddTo</c> and a line here.</summary>
static class Contents
{
    static readonly IReadOnlyList<Action<WorldBuilder>> topics =
    [
        TableContent.AddTo,
        IconContent.AddTo,
        ItemContent.AddTo,
        TitleContent.AddTo,
        ScreenContent.AddTo,
        HelpContent.AddTo,
        PageContent.AddTo,
        WantedAssets.AddTo,
    ];

    public static void AddTo(WorldBuilder world)
    {
        LayerID.Setup();
        SortingLayerID.Setup();
        var sounds = Task.Run(() => SoundContent.Make(world.Cache));        // takes longest
        foreach (var add in topics)
            add(world);
        SoundContent.AddTo(world, sounds.GetAwaiter().GetResult());
    }
}
