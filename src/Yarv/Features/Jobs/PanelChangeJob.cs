using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Offers the jobs of a character.</summary>
public sealed class PanelChangeJob : PanelBase
{
    public UserCharacter Character { get; private set; } = null!;

    /// <summary>Is told of each change.</summary>
    public PanelEditCharacter Screen { get; private set; } = null!;

    public void Setup(UserCharacter model, PanelEditCharacter screen) => (Character, Screen) = (model, screen);
}
