using Engine;

namespace Yarv;

/// <summary>The parts of a body that is drawn as one mesh, each with its stretch of the mesh's list of indices.</summary>
public sealed class CharacterActiveListenersData : DataAsset
{
    [Stored] public Data[] DataList = [];

    public sealed class Data
    {
        /// <summary>Clips name the part by it.</summary>
        [Stored] public string Path = "";

        /// <summary>Hidden at first.</summary>
        [Stored] public bool IsForcedDeactive;

        /// <summary>Place in the list of parts; −1 for none.</summary>
        [Stored] public int ParentId = -1;

        [Stored] public int[] ChildIds = [];
        [Stored] public int StartIndexPosition;
        [Stored] public int IndexCount;

        /// <summary>What stands there while the part is shown.</summary>
        [Stored] public int[] KeepIndicies = [];
    }
}
