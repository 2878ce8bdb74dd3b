namespace Corvalis.Brambleton;

/// <summary>The groups from which a reward can be drawn, each named like its key in the publisher's settings.</summary>
public enum GroupLibDataType
{
    group_egg_1, group_egg_2, group_egg_3,
    group_elflv1_1, group_elflv1_2, group_elflv1_3, group_elflv2_1, group_elflv2_2, group_elflv2_3,
    group_elflv3_1, group_elflv3_2, group_elflv3_3, group_elflv4_1, group_elflv4_2, group_elflv4_3,
    group_nest_1, group_nest_2, group_nest_3,
    group_object_0, group_object_1, group_object_2, group_object_3, group_object_4,
}
