/*
 * Combines with Environment and Timezone in a MasterEnvironment row, whose WeatherId holds it as
 * an int.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum Weather
{
    Fine = 0,
    Cloud = 1,
    Rain = 2,
    Snow = 3,
    Magical = 4,
    Evil = 5,
    Storm = 6,
    FireElement = 7,
    WaterElement = 8,
    TreeElement = 9,
    LightElement = 10,
    DarkElement = 11,
    NmPop = 12,
}
