/*
 * Holds the pictures that MessageManager loads and searches by id.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv;

public sealed class EmojiData : DataAsset
{
    [Stored] public List<Emoji> Emojis = [];
}
