/*
 * The kind of a quest or of a whole scenario, stored on both; 7 and 8 are not defined.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum QuestCategory
{
    Main = 1,
    Side = 2,
    Chara = 3,
    Event = 4,
    Challenge = 5,
    Limited = 6,
    Story = 9,
}
