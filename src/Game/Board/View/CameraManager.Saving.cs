/*
 * Stores the view's place and size for a save, and on loading clamps the size to between
 * SmallestSavedSize and zoomMax.
 */
namespace Corvalis.Brambleton;

public sealed partial class CameraManager
{
    const float SmallestSavedSize = 1;

    public SaveData_Camera GetSaveDataObject() => new() { m_position = SceneObject.Position, m_orthographicSize = Camera.Size };

    public void InitFromSaveData(SaveData_Camera data)
    {
        SceneObject.Position = data.m_position;
        Camera.Size = Math.Clamp(data.m_orthographicSize, SmallestSavedSize, zoomMax);
    }
}
