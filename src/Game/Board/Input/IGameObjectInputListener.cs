namespace Corvalis.Brambleton;

/// <summary>A component that is told what the pointer does to its scene object, where no board object is concerned. It hears what it asks for.</summary>
public interface IGameObjectInputListener
{
    void On_GameObject_Tapped() { }

    void On_GameObject_DoubleTapped() { }

    void On_GameObject_Held() { }

    void On_GameObject_Released() { }

    void On_GameObject_Hovered() { }
}
