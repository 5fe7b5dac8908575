using Engine;

namespace Yarv.SampleWorld;

/// <param name="PriceGround">White; its colour tells whether the player can pay.</param>
/// <param name="SoldOut">Lies over everything; at first it isn't shown.</param>
public sealed record CellParts(YarvButton Button, Image? Icon, Label Name, Label Price, Image[] PriceGround, SceneObject SoldOut);
