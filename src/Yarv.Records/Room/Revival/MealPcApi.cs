namespace Yarv.Proto.Game2room;

[Call(28)]
public partial class MealPcApi : ProtoGenTqxApi<MealPcApiResponse>;
