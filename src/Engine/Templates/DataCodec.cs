/*
 * Writes a data asset as its class followed by its fields, and gives the decoder one step to make
 * the object and one to fill it.
 */
using System;

namespace Engine;

/// <summary>Stores data assets by their fields.</summary>
sealed class DataCodec : AssetCodec
{
    internal override Type Type => typeof(DataAsset);

    internal override void WriteAsset(EngineObject asset, StoreWriter to)
    {
        to.WriteType(asset.GetType());
        to.Place = asset.Name;
        // WriteFields names the class a second time; Make reads the first, ReadFields the second.
        to.WriteFields(asset);
    }

    internal override DecodedAsset Decode(StoreReader from) =>
        new(from, () => Make(from.ReadType()), from.ReadFields);

    static DataAsset Make(Type? type) =>
        type?.IsAssignableTo(typeof(DataAsset)) == true ? (DataAsset)StoredType.Of(type).Create() : throw StoreReader.Damaged();
}
