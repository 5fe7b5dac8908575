/*
 * Supplies the base class with one state context per bird.
 */
namespace Yarv;

public sealed class BirdCharacter : NPCCharacterBase
{
    readonly BirdCharacterStateContext context = new();

    protected override ICharacterStateContext StateContext => context;
}
