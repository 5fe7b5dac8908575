using System;
using Yarv.Network;

namespace Yarv;

/// <summary>Levels of enemies as players read them.</summary>
static class CharacterLevel
{
    public static int Shown(Character character) => (int)MathF.Ceiling(character.Level / GeneralParamsMaster.EtherLevelCorrectionValue);
}
