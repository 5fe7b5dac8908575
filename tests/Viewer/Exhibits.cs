using System.Collections.Generic;

namespace Viewer;

/// <summary>Everything that can be looked at alone. A new screen is a line here.</summary>
static class Exhibits
{
    public static readonly List<Exhibit> All =
    [
        new("gallery", "all parts of the kit", stage => stage.Show(Gallery.Parts(stage.Kit))),
        new("more", "the smaller parts of the kit", stage => stage.Show(Gallery.MoreParts(stage.Kit))),
        new("dialog", "a dialog over a screen", stage => stage.Show(Gallery.Dialog(stage.Kit))),
        new("shop", "cards, balloon and menu of a shop", stage => stage.Show(Gallery.Shop(stage.Kit))),
        new("field", "a strip of meadow to run, jump, climb and fight on", Field.Open),
        new("list", "a list of 5,000 rows", stage => stage.Show(Gallery.LongList(stage.Kit))),
    ];
}
