/*
 * Answers MealPcApi with a success flag beside the user, food and receiver ids that the request
 * has too.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class MealPcApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public int UserId { get; set; }
    [Key(3)] public int FoodId { get; set; }
    [Key(4)] public int ToUserId { get; set; }
}
